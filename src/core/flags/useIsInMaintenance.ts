import type { CustomerFeatureFlag } from './FeatureFlags';
import { useGetCustomerFeatureFlagsQuery } from './flags.generated';
import { isCustomerFeatureFlagEnabled } from './isCustomerFeatureFlagEnabled';
import { readFeatureFlags } from './readFeatureFlags';
import { useIsCustomerFeatureFlagEnabled } from './useIsCustomerFeatureFlagEnabled';

/** For a flag that closes a service. Each page that found it closed at the login asks whether it has opened since. */
export function useIsInMaintenance(name: CustomerFeatureFlag): boolean {
  const wasClosed = useIsCustomerFeatureFlagEnabled(name);
  const { data } = useGetCustomerFeatureFlagsQuery({ skip: !wasClosed, fetchPolicy: 'cache-and-network' });
  return wasClosed && (!data || isCustomerFeatureFlagEnabled(readFeatureFlags(data.customer.featureFlags))(name));
}

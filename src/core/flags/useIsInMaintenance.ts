import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import type { CustomerFeatureFlag } from './FeatureFlags';
import { useGetCustomerFeatureFlagsQuery } from './flags.generated';
import { isCustomerFeatureFlagEnabled } from './isCustomerFeatureFlagEnabled';
import { readFeatureFlags } from './readFeatureFlags';
import { useIsCustomerFeatureFlagEnabled } from './useIsCustomerFeatureFlagEnabled';

const POLL_INTERVAL = 60_000;

/** For a flag that closes a service. A page that found it closed at the login asks whether it has opened since. */
export function useIsInMaintenance(name: CustomerFeatureFlag): boolean {
  const wasClosed = useIsCustomerFeatureFlagEnabled(name);
  const { data, refetch } = useGetCustomerFeatureFlagsQuery({ skip: !wasClosed, fetchPolicy: 'cache-and-network' });
  const flags = data && readFeatureFlags(data.customer.featureFlags);
  const isClosed = wasClosed && (!flags || isCustomerFeatureFlagEnabled(flags)(name));
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: !isClosed });
  return isClosed;
}

import { useState } from 'react';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import type { CustomerFeatureFlag } from './FeatureFlags';
import { useGetCustomerFeatureFlagsQuery } from './flags.generated';
import { isCustomerFeatureFlagEnabled } from './isCustomerFeatureFlagEnabled';
import { readFeatureFlags } from './readFeatureFlags';
import { useIsCustomerFeatureFlagEnabled } from './useIsCustomerFeatureFlagEnabled';

const POLL_INTERVAL = 60_000;

/**
 * For a flag that closes a service. A page that found it closed at the login asks whether it has opened since. Once it
 * has, the page stays open: another break must not take away an order that is on its way.
 */
export function useIsInMaintenance(name: CustomerFeatureFlag): boolean {
  const wasClosed = useIsCustomerFeatureFlagEnabled(name);
  const [hasOpened, setHasOpened] = useState(false);
  const isClosed = wasClosed && !hasOpened;
  const { data, refetch } = useGetCustomerFeatureFlagsQuery({ skip: !isClosed, fetchPolicy: 'cache-and-network' });
  usePollWhileShown(refetch, POLL_INTERVAL, { skip: !isClosed });
  if (isClosed && data && !isCustomerFeatureFlagEnabled(readFeatureFlags(data.customer.featureFlags))(name))
    setHasOpened(true);
  return isClosed;
}

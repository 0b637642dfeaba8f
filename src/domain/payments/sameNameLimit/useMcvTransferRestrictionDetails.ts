import { useQueryState } from '#/core/graphql/useQueryState';
import { useSameNameTransferLimitsQuery } from './sameNameLimit.generated';

/** `limits` is null for a customer whose transfers in their own name are not restricted. */
export function useMcvTransferRestrictionDetails() {
  return useQueryState(
    useSameNameTransferLimitsQuery({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' }),
    ({ sameNameTransferLimits: limits }) => ({
      limits,
      isMcvCustomer: Boolean(limits),
      isSameNameTransferRestrictionPending: limits?.isSameNameTransferRestrictionPending ?? false,
    }),
  );
}

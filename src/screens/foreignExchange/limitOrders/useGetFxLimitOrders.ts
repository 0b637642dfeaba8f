/*
 * Fetches limit orders, optionally by status, and names the result for the screens.
 */
import { FxLimitOrderStatus } from '#/core/graphql/schema.generated';
import { useGetLimitOrdersQuery } from './limitOrders.generated';

export const OPEN_STATUSES: FxLimitOrderStatus[] = [FxLimitOrderStatus.Active, FxLimitOrderStatus.InExecution];

export function useGetFxLimitOrders({ statuses, skip }: { statuses?: FxLimitOrderStatus[]; skip?: boolean } = {}) {
  const { data, loading, error, refetch } = useGetLimitOrdersQuery({
    variables: { input: { statuses } },
    skip,
    fetchPolicy: 'cache-and-network',
  });
  // With cache-and-network, cached orders can be present while isLoading is still true.
  return { isLoading: loading, hasError: error !== undefined, refetch, fxLimitOrders: data?.fxLimitOrders };
}

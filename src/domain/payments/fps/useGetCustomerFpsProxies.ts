import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetCustomerFpsProxiesQuery } from './fps.generated';

export function useGetCustomerFpsProxies() {
  const query = useGetCustomerFpsProxiesQuery({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' });
  return useQueryState(query, ({ customer }) => ({ customer: { ...customer, fpsProxies: customer.fpsProxiesV2 } }));
}

/*
 * Gives the customer's holdings, from the cache first and then from the network. The list is also
 * empty while loading or after a failure, so check the flags before taking it as "owns nothing".
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useCryptoHoldingsQuery } from '#/domain/investments/virtualAssets/virtualAssets.generated';

export function useCryptoHoldings({ skip = false }: { skip?: boolean } = {}) {
  const holdings = useQueryState(
    useCryptoHoldingsQuery({ skip, fetchPolicy: 'cache-and-network' }),
    ({ cryptoHoldings }) => cryptoHoldings,
  );
  return {
    holdingData: holdings.data ?? [],
    isHoldingsLoading: holdings.isLoading,
    holdingsError: holdings.hasError,
    refetchHoldings: holdings.refetch,
  };
}

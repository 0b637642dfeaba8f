import { useGetStockHoldingDetailsQuery } from './product.generated';

/** What the customer owns of a stock, always as the bank has it now. */
export function useStockHolding(ric: string) {
  const { data, loading, error, refetch } = useGetStockHoldingDetailsQuery({
    variables: { input: { ric } },
    fetchPolicy: 'network-only',
  });
  const stockHolding = data?.stockHoldingDetails ?? undefined;
  return { stockHolding, isOwning: (stockHolding?.sharesQuantity ?? 0) > 0, isLoading: loading, error, refetch };
}

import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetStockHoldingDetailsQuery } from './product.generated';

/** What the customer owns of a stock. */
export function useStockHolding(ric: string) {
  // The whole answer: nothing owned is known as well, and isn't waited for again.
  const { data, ...status } = useQueryState(
    useGetStockHoldingDetailsQuery({ variables: { input: { ric } }, fetchPolicy: 'cache-and-network' }),
    (answer) => answer,
  );
  const stockHolding = data?.stockHoldingDetails ?? undefined;
  return { stockHolding, isOwning: (stockHolding?.sharesQuantity ?? 0) > 0, ...status };
}

/*
 * Reads the holdings that arrive per market and joins them into one flat list, next to the state
 * of the query.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { type StockHoldingFragment, useStockHoldingsQuery } from './stockHoldings.generated';

/**
 * Shared, so that the list keeps its identity while there is no data.
 */
const NONE: readonly StockHoldingFragment[] = [];

/** The customer's stocks and exchange-traded funds. */
export function useStockHoldings() {
  const { data: holdings = NONE, ...status } = useQueryState(useStockHoldingsQuery(), ({ stockHoldings }) =>
    stockHoldings.flatMap((market) => market.holdings),
  );
  return { holdings, ...status };
}

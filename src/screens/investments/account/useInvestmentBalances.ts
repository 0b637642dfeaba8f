import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useInvestmentBalancesQuery } from './investmentBalances.generated';

/** The cash of the investment account. `data.investmentBalance` is null for a customer without one. */
export function useInvestmentBalances(options: { fetchPolicy?: WatchQueryFetchPolicy; skip?: boolean } = {}) {
  return useInvestmentBalancesQuery(options);
}

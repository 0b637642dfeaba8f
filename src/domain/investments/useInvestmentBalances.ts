/*
 * Runs the balances query with whatever input the caller gives, and returns the query's result
 * merged with the state that `useQueryState` derives from it.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { InvestmentBalanceInput } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useInvestmentBalancesQuery } from './investmentBalances.generated';

type Options = InvestmentBalanceInput & { fetchPolicy?: WatchQueryFetchPolicy; skip?: boolean };

/** The cash of the investment account. `data.investmentBalance` is null for a customer without one. */
export function useInvestmentBalances({ fetchPolicy, skip, ...input }: Options = {}) {
  // A key counts even when its value is undefined; without keys the query runs with no variables
  // at all.
  const variables = Object.keys(input).length > 0 ? { input } : undefined;
  const query = useInvestmentBalancesQuery({ fetchPolicy, skip, variables });
  // The derived state is spread last, so it wins where both have a field of the same name.
  return { ...query, ...useQueryState(query, (data) => data) };
}

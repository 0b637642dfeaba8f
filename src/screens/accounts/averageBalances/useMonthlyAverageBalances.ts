/*
 * Fetches the customer's monthly averages and puts them in the order the view relies on.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useWholeHistoryMonthlyAverageBalancesQuery } from './averageBalances.generated';

/** The latest month first. */
export function useMonthlyAverageBalances() {
  const { data, isLoading, hasError, refetch } = useQueryState(
    useWholeHistoryMonthlyAverageBalancesQuery(),
    ({ customer }) => customer.wholeHistoryMonthlyAverageBalances,
  );
  // Finishing without data counts as an error. The list is copied because reverse works in place,
  // and it is empty until data arrives.
  return {
    isLoading,
    hasError: hasError || (!isLoading && !data),
    refetch,
    monthlyAverageBalances: [...(data?.monthlyAverageBalances ?? [])].reverse(),
  };
}

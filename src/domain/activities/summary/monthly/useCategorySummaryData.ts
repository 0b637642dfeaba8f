/*
 * Fetches the monthly summaries of some categories and keeps track of which month is focused. The
 * query goes through useQueryState, the resulting list feeds useFocusedMonth, and the caller gets
 * the months, the status, the index and its setter together.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useState } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { MonthlySummariesQuery } from '../summaries.generated';
import { useMonthlySummariesQuery } from '../summaries.generated';

type Options = {
  categories: string[];
  includeCurrenciesAggregation: boolean;
  skip?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
  /** The month that is focused at first; this month when left out. */
  initialMonth?: Day;
};

export type MonthlySummary = MonthlySummariesQuery['monthlySummaries'][number];

/** The last twelve months of some categories, this month first. */
export function useCategorySummaryData({ skip, fetchPolicy, initialMonth, ...variables }: Options) {
  // The variables are whatever is left after the named options are taken out, so a new option is
  // sent to the query unless it is named too.
  const query = useMonthlySummariesQuery({ variables, skip, fetchPolicy });
  const {
    data: monthlySummaries = [],
    isLoading,
    hasError,
    refetch,
  } = useQueryState(query, (data) => data.monthlySummaries);
  const [focusedSummaryIndex, setFocusedSummaryIndex] = useFocusedMonth(monthlySummaries, initialMonth);
  return {
    monthlySummaries,
    isMonthsActivityLoading: isLoading,
    hasError,
    refetch,
    focusedSummaryIndex,
    setFocusedSummaryIndex,
  };
}

export function useFocusedMonth(months: readonly { month: Day }[], initialMonth: Day | undefined) {
  // Undefined until a month is chosen, so the initial month can still be found when the list
  // arrives after the first render.
  const [chosen, setChosen] = useState<number>();
  // Months match by exact string. With 2027-01-01 before 2026-12-01, an initial month of
  // 2026-12-01 gives 1; no match gives -1, which is raised to 0.
  return [
    chosen ??
      Math.max(
        0,
        months.findIndex(({ month }) => month === initialMonth),
      ),
    setChosen,
  ] as const;
}

import { useCategorySummaryData } from '#/screens/activity/summary/monthly/useCategorySummaryData';

/** What a category has earned since the first of this month; undefined while that is not known. */
export function useEarnedThisMonth(category: 'Cashback' | 'Zephyr'): number | undefined {
  const { monthlySummaries, isMonthsActivityLoading, hasError } = useCategorySummaryData({
    categories: [category],
    includeCurrenciesAggregation: false,
  });
  return isMonthsActivityLoading || hasError ? undefined : (monthlySummaries[0]?.amount ?? 0);
}

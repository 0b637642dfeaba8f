import { useCategorySummaryData } from '#/screens/activity/summary/monthly/useCategorySummaryData';

/** What a category has earned since the first of this month. */
export function useEarnedThisMonth(category: 'Cashback' | 'Zephyr') {
  const { monthlySummaries, isMonthsActivityLoading, hasError, refetch } = useCategorySummaryData({
    categories: [category],
    includeCurrenciesAggregation: false,
  });
  return { amount: monthlySummaries[0]?.amount ?? 0, isLoading: isMonthsActivityLoading, hasError, refetch };
}

import { useCategorySummaryData } from '#/domain/activities/summary/monthly/useCategorySummaryData';

/** What a category has earned since the first of this month. */
export function useEarnedThisMonth(category: 'Cashback' | 'Zephyr') {
  const { monthlySummaries, isMonthsActivityLoading, hasError } = useCategorySummaryData({
    categories: [category],
    includeCurrenciesAggregation: false,
  });
  const isKnown = !isMonthsActivityLoading && !hasError;
  return { amount: isKnown ? (monthlySummaries[0]?.amount ?? 0) : undefined, hasError };
}

import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useCategorySummaryData } from '#/domain/activities/summary/monthly/useCategorySummaryData';

/** What a category has earned since the first of this month. */
export function useEarnedThisMonth(category: 'Cashback' | 'Zephyr') {
  const { monthlySummaries, isMonthsActivityLoading, hasError } = useCategorySummaryData({
    categories: [category],
    includeCurrenciesAggregation: false,
  });
  const isKnown = !isMonthsActivityLoading && !hasError;
  const thisMonth = useHongKongToday().slice(0, 7);
  // An answer from before midnight may begin with the last one.
  const earned = monthlySummaries.find(({ month }) => month.startsWith(thisMonth))?.amount;
  return { amount: isKnown ? (earned ?? 0) : undefined, hasError };
}

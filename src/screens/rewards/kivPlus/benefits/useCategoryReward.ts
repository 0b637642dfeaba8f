/*
 * Asks for the cashback and Zephyr summaries separately, so each keeps its own loading state,
 * error and amount.
 */
import { useCategorySummaryData } from '#/domain/activities/summary/monthly/useCategorySummaryData';

/** Rests on the last complete month. */
export function useCategoryReward() {
  const cashback = useCategorySummaryData({ categories: ['Cashback'], includeCurrenciesAggregation: false });
  const zephyr = useCategorySummaryData({ categories: ['Zephyr'], includeCurrenciesAggregation: false });

  // The amounts come from the second entry of each list; a missing entry counts as 0.
  return {
    isCashBackActivityLoading: cashback.isMonthsActivityLoading,
    cashBackActivityError: cashback.hasError,
    lastMonthCashBackEarned: cashback.monthlySummaries[1]?.amount ?? 0,
    isZephyrActivityLoading: zephyr.isMonthsActivityLoading,
    zephyrActivityError: zephyr.hasError,
    lastMonthZephyrEarned: zephyr.monthlySummaries[1]?.amount ?? 0,
    // Reloads both, and rejects as soon as either does.
    refetch: () => Promise.all([cashback.refetch(), zephyr.refetch()]),
  };
}

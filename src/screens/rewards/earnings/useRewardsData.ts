/*
 * Adapts the monthly category summary to the names the earnings pages use, and defines the
 * category list for each page.
 */
import { useCategorySummaryData } from '#/domain/activities/summary/monthly/useCategorySummaryData';

export const CATEGORY = ['Zephyr'];
export const CASH_REWARDS_CATEGORY = ['Promotions'];
export const CASHBACK_CATEGORY = ['Cashback'];

/** A year of earnings, with the month in focus. */
export function useRewardsData(categories: string[]) {
  const summary = useCategorySummaryData({ categories, includeCurrenciesAggregation: false });
  // The focused index and its setter come from the same summary, so chart and list stay on one
  // month.
  return {
    categorySummaryData: summary,
    refetchAll: summary.refetch,
    isLoading: summary.isMonthsActivityLoading,
    hasInfoError: summary.hasError,
    setFocusedSummaryIndexAll: summary.setFocusedSummaryIndex,
    focusedSummaryIndex: summary.focusedSummaryIndex,
  };
}

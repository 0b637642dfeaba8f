/*
 * Loads the yearly amount behind each hub button that has one, with a separate query for each
 * category, and stores the answers under the button's key.
 */
import { useCategorySummaryData } from '#/domain/activities/summary/monthly/useCategorySummaryData';
import { ActionButtonKey } from './ActionButton';
import { type EarningCategory, earningsOf } from './earnings';

/** What a category has earned the customer in twelve months. */
function useYearlyEarnings(category: EarningCategory) {
  const { monthlySummaries, isMonthsActivityLoading, refetch } = useCategorySummaryData({
    ...earningsOf(category),
    fetchPolicy: 'cache-and-network',
  });
  // Until a summary has come the amount is undefined and not 0, so the button shows no false zero.
  return { rawAmount: monthlySummaries[0]?.past12MonthsAmount, isLoading: isMonthsActivityLoading, refetch };
}

/** The balances on the hub's buttons. Each loads and fails alone. */
export function useOverviewData() {
  // Written out one by one, which keeps the number and order of the hook calls fixed, as React
  // requires.
  const amounts = {
    [ActionButtonKey.interest]: useYearlyEarnings('Interest'),
    [ActionButtonKey.cashback]: useYearlyEarnings('Cashback'),
    [ActionButtonKey.promotions]: useYearlyEarnings('Promotions'),
    [ActionButtonKey.zephyr]: useYearlyEarnings('Zephyr'),
    [ActionButtonKey.lumenpoint]: useYearlyEarnings('LumenPoints'),
  };
  return { amounts, refetch: () => Promise.all(Object.values(amounts).map(({ refetch }) => refetch())) };
}

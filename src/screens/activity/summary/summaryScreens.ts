import { AnalyticsTabScreen } from '#/screens/activity/summary/breakdown/AnalyticsTabScreen';
import { CashFlowScreen } from '#/screens/activity/summary/cashFlow/CashFlowScreen';
import { CategoryDetailAnalyticsScreen } from '#/screens/activity/summary/monthly/CategoryDetailAnalyticsScreen';
import { CategoryEarningsScreen } from '#/screens/activity/summary/monthly/CategoryEarningsScreen';

export const summaryScreens = {
  AnalyticsHome: AnalyticsTabScreen,
  CashFlowScreen,
  CategoryDetailAnalyticsScreen,
  CategoryEarningsScreen,
};

/*
 * Collects the summary screens in one object, keyed by screen name.
 */
import { AnalyticsTabScreen } from './breakdown/AnalyticsTabScreen';
import { CashFlowScreen } from './cashFlow/CashFlowScreen';
import { CategoryDetailAnalyticsScreen } from './monthly/CategoryDetailAnalyticsScreen';
import { CategoryEarningsScreen } from './monthly/CategoryEarningsScreen';

/**
 * AnalyticsTabScreen is the exception, as it goes by the name AnalyticsHome; the other keys equal
 * the names of their components.
 */
export const summaryScreens = {
  AnalyticsHome: AnalyticsTabScreen,
  CashFlowScreen,
  CategoryDetailAnalyticsScreen,
  CategoryEarningsScreen,
};

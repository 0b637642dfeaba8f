/**
 * Lists route names for a quick membership test, next to constants for the bar's animations and
 * the number of items in a row.
 */
export const ROUTES_WITH_BOTTOM_TAB_BAR: ReadonlySet<string> = new Set([
  'Dashboard',
  'AccountHome',
  'SharedAccountHome',
  'CreditAccountHome',
  'CreditAccountHomeV2',
  'LoanHubHome',
  'RewardsHubHome',
  'DiscoverHome',
  'AnalyticsHome',
  'InvestmentsStack',
  'CardSettings',
  'CardHub',
  'ActionsMenu',
  'MoreMenuScreen',
]);

export const BOTTOM_TAB_BAR_SLIDE_DURATION = 400;
export const MORE_BUTTON_FADE_OUT_ANIMATION_DELAY = 150;
export const MAX_ITEMS_PER_ROW = 4;

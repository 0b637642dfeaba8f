// What the dashboard, the wallet and the tab bar must agree on. Durations are milliseconds.
export const BASE_ANIMATION_DURATION = 300;
export const BOTTOM_TAB_BAR_SLIDE_DURATION = 400;
export const MORE_BUTTON_FADE_OUT_ANIMATION_DELAY = 150;
export const MY_WALLET_SLIDE_DURATION = 400;
export const MAX_ITEMS_PER_ROW = 4;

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

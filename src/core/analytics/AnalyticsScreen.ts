export const ForeignExchangeScreens = {
  ForeignExchangeInputSum: 'ForeignExchangeInputSum',
} as const;

/** The screen names of all domains. */
export const AnalyticsScreen = { ...ForeignExchangeScreens };

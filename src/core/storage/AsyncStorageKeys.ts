/** What survives a restart. A wipe clears all of it; tokens and secrets never belong here. */
export const AsyncStorageKeys = {
  CUSTOMER_ID: 'CUSTOMER_ID',
  WEB_SESSION_COUNT: 'WEB_SESSION_COUNT',
  USER_LOCALE: 'USER_LOCALE',
  TOOLTIPS_SHOWN: 'TOOLTIPS_SHOWN',
  HAS_VIEWED_ADTRACKING_STORY: 'HAS_VIEWED_ADTRACKING_STORY',
  HAS_VIEWED_DISCOVER: 'HAS_VIEWED_DISCOVER',
  USER_VIEW_DISCOVER_DATE: 'USER_VIEW_DISCOVER_DATE',
} as const;
export type AsyncStorageKeys = (typeof AsyncStorageKeys)[keyof typeof AsyncStorageKeys];

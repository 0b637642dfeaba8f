import { Journey, Squad } from '#/core/log/logTags';

/** The currency of cash rewards. */
export const DEFAULT_DENOMINATION = 'HKD';

/** For texts of a challenge that must be there, and for those that may be left out. */
export const REQUIRED = {
  fallback: '',
  logNamespace: 'MGM additional challenges',
  squad: Squad.MARKETING_TECH,
  journey: Journey.MGM,
} as const;
export const OPTIONAL = { fallback: '', skipLog: true } as const;

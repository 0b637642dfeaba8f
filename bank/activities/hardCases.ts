import type { Decimal } from 'decimal.js';
import { SECOND } from '../frame/time.ts';

export interface HardCase {
  /** Refused at once, with a code that the app has a text for or with one that it has not. */
  refusal?: 'known' | 'unknown';
  /** Taken on, and decided only after this time. */
  pendingFor?: number;
  isRejected?: boolean;
  answerTimesOut?: boolean;
  eventComesFirst?: boolean;
}

const HARD_CASES: Record<string, HardCase> = {
  1111: { pendingFor: 2 * SECOND, isRejected: true },
  2222: { answerTimesOut: true },
  3333: { answerTimesOut: true, pendingFor: 30 * SECOND },
  4444: { pendingFor: 20 * SECOND },
  5555: { refusal: 'known' },
  6666: { refusal: 'unknown' },
  7777: { eventComesFirst: true },
};

/** The amount that is paid picks what goes wrong, alike in every domain. */
export const hardCaseOf = (amount: Decimal): HardCase => HARD_CASES[amount.toFixed()] ?? {};

import type { Bank } from './bank.ts';
import { DAY, later } from './time.ts';

/** Runs `work` as if it were so many days ago. */
export const daysAgo = <T>(bank: Bank, days: number, work: () => T): T =>
  bank.clock.at(later(bank.clock.now(), -days * DAY), work);

/** When the things that are seeded as being under way come to an end. */
export const seededSettlement = (bank: Bank): string => later(bank.clock.now(), 3 * DAY);

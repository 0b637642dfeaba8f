import type { Bank } from './bank.ts';
import type { DueWork } from './domain.ts';
import { DAY, later } from './time.ts';

/** Runs `work` as if it were so many days ago. */
export const daysAgo = <T>(bank: Bank, days: number, work: () => T): T =>
  bank.clock.at(later(bank.clock.now(), -days * DAY), work);

/** When the things that are seeded as being under way come to an end. */
export const seededSettlement = (bank: Bank): string => later(bank.clock.now(), 3 * DAY);

/** Runs what fell due before the bank opened, as part of the seed: no customer hears of it. */
export function catchUp(bank: Bank, listDueWork: (bank: Bank) => Iterable<DueWork>): void {
  const now = bank.clock.now().toISOString();
  const next = () => [...listDueWork(bank)].filter(({ at }) => at <= now).sort((a, b) => a.at.localeCompare(b.at))[0];
  for (let work = next(); work; work = next()) bank.clock.at(work.at, work.run);
}

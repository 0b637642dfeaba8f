import type { Decimal } from 'decimal.js';
import { lastMovementAt, movementsOf, sum, totalOn, type Unit } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { BankState } from '../frame/domain.ts';
import { tallyOf } from '../frame/tallies.ts';
import { addDays, addMonths, dayOf, startOfDay } from '../frame/time.ts';

/** Hong Kong days, both included. */
export interface Period {
  first: string;
  last: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    /** The day of the month with which a credit statement ends, 27 at most, so that every month has the day after it. */
    creditCutOffDay: number;
  }
}

export const DAYS_TO_PAY = 25;

export const endOf = ({ last }: Period) => startOfDay(addDays(last, 1));

export const balanceBefore = (bank: Bank, accountId: string, unit: Unit, instant: string): Decimal =>
  totalOn(bank, accountId, unit).minus(sum(movementsOf(bank, accountId, unit, instant).map(({ amount }) => amount)));

const firstUses = tallyOf<BankState['ledger']['postings'][number], Map<string, string>>(
  () => new Map(),
  (known, { at, entries }) => {
    for (const { accountId } of entries) {
      const first = known.get(accountId);
      if (!first || at < first) known.set(accountId, at);
    }
  },
);

/** The months before `start` in which the accounts were in use, newest first. */
export function* periodsBefore(bank: Bank, start: string, accountIds: readonly string[]): Generator<Period> {
  const uses = firstUses(bank.state.ledger.postings);
  const [firstUse] = accountIds.flatMap((id) => uses.get(id) ?? []).sort();
  if (!firstUse) return;
  for (let back = 0; addMonths(start, -back) > dayOf(firstUse); back++) {
    yield { first: addMonths(start, -back - 1), last: addDays(addMonths(start, -back), -1) };
  }
}

export function cutOffBefore({ state }: Bank, day: string): string {
  const thisMonth = day.slice(0, 8) + String(state.creditCutOffDay).padStart(2, '0');
  return thisMonth < day ? thisMonth : addMonths(thisMonth, -1);
}

export const lastCutOff = (bank: Bank) => cutOffBefore(bank, bank.clock.today());

export const nextCutOff = (bank: Bank) => addMonths(lastCutOff(bank), 1);

/** The last one of a closed line is that in which it closed, or in which money has passed through it since. */
export function creditPeriodsOf(bank: Bank, { id, closedAt }: { id: string; closedAt?: string }): Generator<Period> {
  const lastUse = [closedAt, closedAt && lastMovementAt(bank, id, 'HKD')].sort().findLast(Boolean);
  const end = lastUse ? addMonths(cutOffBefore(bank, dayOf(lastUse)), 1) : lastCutOff(bank);
  return periodsBefore(bank, addDays([end, lastCutOff(bank)].sort()[0] ?? end, 1), [id]);
}

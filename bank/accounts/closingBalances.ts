import type { Decimal } from 'decimal.js';
import { movementsOf, sum, totalOn } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, dayOf, startOfDay } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';

/** The balance at the end of each day from `from` up to the day before `until`. */
export function closingBalances(
  bank: Bank,
  accountId: string,
  currency: Currency,
  from: string,
  until: string,
): Decimal[] {
  const recent = movementsOf(bank, accountId, currency, startOfDay(from));
  const byDay = Map.groupBy(recent, ({ at }) => dayOf(at));

  const balances = [];
  let balance = totalOn(bank, accountId, currency).minus(sum(recent.map(({ amount }) => amount)));
  for (let day = from; day < until; day = addDays(day, 1)) {
    const changes = byDay.get(day);
    if (changes) balance = balance.plus(sum(changes.map(({ amount }) => amount)));
    balances.push(balance);
  }
  return balances;
}

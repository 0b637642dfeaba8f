import type { Decimal } from 'decimal.js';
import { movementsOf, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, dayOf } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';

/** The balance at the end of each day from `from` up to the day before `until`. */
export function closingBalances(
  bank: Bank,
  accountId: string,
  currency: Currency,
  from: string,
  until: string,
): Decimal[] {
  const byDay = Map.groupBy(movementsOf(bank, accountId, currency), ({ at }) =>
    dayOf(at) < from ? 'before' : dayOf(at),
  );
  const changeOn = (day: string) => sum(byDay.get(day)?.map(({ amount }) => amount) ?? []);

  const balances = [];
  let balance = changeOn('before');
  for (let day = from; day < until; day = addDays(day, 1)) {
    balance = balance.plus(changeOn(day));
    balances.push(balance);
  }
  return balances;
}

import { decimalPlacesOf, movementsOf, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import { addMonths, dayOf, daysBetween, firstOfMonth, startOfDay } from '../frame/time.ts';
import { toHkd } from '../fx/rates.ts';
import { savingsOf } from './accounts.ts';
import { closingBalances } from './closingBalances.ts';

/** Of all full months, or of those since the first of one. */
export function monthlyAverageBalances(bank: Bank, customerId: string, since = '') {
  const holdings = savingsOf(bank, customerId).flatMap(({ id, currencies }) =>
    currencies.map((currency) => ({ id, currency })),
  );
  const [firstUse] = holdings.flatMap(({ id, currency }) => movementsOf(bank, id, currency).map(({ at }) => at)).sort();
  if (!firstUse) return [];

  const firstMonth = firstOfMonth(dayOf(firstUse));
  const first = firstMonth > since ? firstMonth : since;
  const thisMonth = firstOfMonth(bank.clock.today());
  const series = holdings.map(({ id, currency }) => ({
    currency,
    days: closingBalances(bank, id, currency, first, thisMonth),
  }));

  const months = [];
  for (let month = first; month < thisMonth; month = addMonths(month, 1)) {
    const next = addMonths(month, 1);
    const currencyBalances = [...Map.groupBy(series, ({ currency }) => currency)]
      .map(([currencyCode, accounts]) => {
        const balances = accounts.flatMap(({ days }) =>
          days.slice(daysBetween(first, month), daysBetween(first, next)),
        );
        const amount = sum(balances).dividedBy(daysBetween(month, next)).toDecimalPlaces(decimalPlacesOf(currencyCode));
        return { amount, currencyCode, hkdEquivalent: toHkd(amount, currencyCode), timestamp: startOfDay(next) };
      })
      .filter(({ amount, currencyCode }) => currencyCode === 'HKD' || !amount.isZero());
    months.push({
      year: Number(month.slice(0, 4)),
      month: Number(month.slice(5, 7)) - 1,
      amount: sum(currencyBalances.map(({ hkdEquivalent }) => hkdEquivalent)),
      currencyCode: 'HKD' as const,
      currencyBalances,
    });
  }
  return months;
}

import { invalidInput } from '../frame/BankError.ts';
import { addMonths, dayOf, daysBetween, firstOfMonth } from '../frame/time.ts';
import { isCurrency, toHkd } from '../fx/rates.ts';
import type { Activity, Movement } from './activities.ts';
import { sum } from './ledger.ts';

export interface Period {
  from: string;
  to: string;
}

const MAX_PERIOD_DAYS = 3660;

/** Money that really entered or left the bank, in HKD. */
function flows(activities: Activity[], movement: Movement, { from, to }: Period) {
  return activities.flatMap(({ category, timestamp, status, amount, currencyCode, ...rest }) => {
    const day = dayOf(timestamp);
    const counts = rest.movement === movement && status !== 'FAILED' && day >= from && day <= to;
    return counts && isCurrency(currencyCode) ? [{ category, day, hkd: toHkd(amount, currencyCode) }] : [];
  });
}

const totalOf = (items: ReturnType<typeof flows>) => sum(items.map(({ hkd }) => hkd));

export function spendingByCategory(activities: Activity[], period: Period) {
  const spending = flows(activities, 'DEBIT', period);
  const total = totalOf(spending);
  return [...Map.groupBy(spending, ({ category }) => category)]
    .map(([category, items]) => ({
      category,
      transactionCount: items.length,
      totalAmount: totalOf(items),
      currency: 'HKD' as const,
      percentage: totalOf(items).times(100).dividedBy(total).toDecimalPlaces(2),
    }))
    .sort((a, b) => b.totalAmount.comparedTo(a.totalAmount));
}

export function cashFlow(activities: Activity[], period: Period) {
  if (daysBetween(period.from, period.to) > MAX_PERIOD_DAYS) throw invalidInput('The period is too long.');
  const moneyIn = flows(activities, 'CREDIT', period);
  const moneyOut = flows(activities, 'DEBIT', period);

  const months = [];
  for (let month = firstOfMonth(period.from); month <= period.to; month = addMonths(month, 1)) {
    const isInMonth = ({ day }: { day: string }) => firstOfMonth(day) === month;
    months.push({
      month,
      moneyIn: totalOf(moneyIn.filter(isInMonth)),
      moneyOut: totalOf(moneyOut.filter(isInMonth)),
    });
  }
  return months;
}

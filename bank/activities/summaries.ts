import { Decimal } from 'decimal.js';
import { invalidInput } from '../frame/BankError.ts';
import type { ActivityStatus } from '../frame/schema.generated.ts';
import { addMonths, dayOf, daysBetween, firstOfMonth, later, startOfDay } from '../frame/time.ts';
import { isCurrency, toHkd } from '../fx/rates.ts';
import { type Activity, bookingsOf, type Movement } from './activities.ts';
import { BankAccounts, sum } from './ledger.ts';

/** Both count. */
export interface Days {
  from: string;
  to: string;
}

const MAX_PERIOD_DAYS = 3660;
const SUMMARY_MONTHS = 12;

const SETTLED_STATUSES: readonly ActivityStatus[] = ['COMPLETED', 'RECEIVED', 'EXECUTED'];

/** A refunded payment came back, whereas a refund that was received is money in. */
export const isSettled = ({ isNote, hasBookedParts, status, movement }: Activity) =>
  !isNote && (hasBookedParts || SETTLED_STATUSES.includes(status) || (status === 'REFUNDED' && movement === 'CREDIT'));

const CAME_BACK: readonly ActivityStatus[] = ['FAILED', 'REJECTED', 'CANCELLED', 'EXPIRED', 'REFUNDED'];

/** The money of a payment that is still on its way has left all the same. */
export const hasLeft = ({ isNote, hasBookedParts, status }: Activity) =>
  !isNote && (hasBookedParts || !CAME_BACK.includes(status));

/** Such as a loan's instalment that a direct debit takes from another bank. */
const isPaidElsewhere = ({ movement, fromAccountId }: Activity) =>
  movement === 'DEBIT' && fromAccountId === BankAccounts.otherBanks;

/** An order can wait for so many days, and for as many again if the market is closed. */
export const LONGEST_ORDER = 180;

/** Money that really entered or left the bank, in HKD. */
function flows(activities: Activity[], movement: Movement, { from, to }: Days) {
  const settled = activities.filter((activity) => isSettled(activity) && !isPaidElsewhere(activity));
  return settled.flatMap((activity) =>
    bookingsOf(activity).flatMap(({ at, amount }) => {
      const { id, category, currencyCode, countedElsewhere = 0 } = activity;
      const day = dayOf(at);
      const counted = Decimal.sub(amount, countedElsewhere);
      const counts = activity.movement === movement && day >= from && day <= to && counted.gt(0);
      return counts && isCurrency(currencyCode) ? [{ id, category, day, hkd: toHkd(counted, currencyCode) }] : [];
    }),
  );
}

type Flows = ReturnType<typeof flows>;

const totalOf = (items: Flows) => sum(items.map(({ hkd }) => hkd));

function byCategory(all: Flows) {
  const total = totalOf(all);
  return [...Map.groupBy(all, ({ category }) => category)]
    .map(([category, items]) => ({
      category,
      // An order that was filled in parts is one record.
      transactionCount: new Set(items.map(({ id }) => id)).size,
      totalAmount: totalOf(items),
      currency: 'HKD' as const,
      // More places than any screen shows, so that it is rounded once.
      percentage: total.isZero() ? total : totalOf(items).times(100).dividedBy(total).toDecimalPlaces(6),
    }))
    .sort((a, b) => b.totalAmount.comparedTo(a.totalAmount));
}

export const spendingByCategory = (activities: Activity[], period: Days) =>
  byCategory(flows(activities, 'DEBIT', period));

export function cashFlow(activities: Activity[], period: Days) {
  if (daysBetween(period.from, period.to) > MAX_PERIOD_DAYS) throw invalidInput('The period is too long.');
  const byMonth = (movement: Movement) =>
    Map.groupBy(flows(activities, movement, period), ({ day }) => firstOfMonth(day));
  const allIn = byMonth('CREDIT');
  const allOut = byMonth('DEBIT');

  const months = [];
  for (let month = firstOfMonth(period.from); month <= period.to; month = addMonths(month, 1)) {
    const moneyIn = allIn.get(month) ?? [];
    const moneyOut = allOut.get(month) ?? [];
    months.push({
      month,
      moneyIn: totalOf(moneyIn),
      moneyOut: totalOf(moneyOut),
      categoriesIn: byCategory(moneyIn),
      categoriesOut: byCategory(moneyOut),
    });
  }
  return months;
}

const signed = ({ amount, movement }: Activity) => Decimal.mul(amount, movement === 'DEBIT' ? -1 : 1);

/** Money in HKD; miles and points as they are. */
const worthOf = (activity: Activity) =>
  isCurrency(activity.currencyCode) ? toHkd(signed(activity), activity.currencyCode) : signed(activity);

/** Interest that a credit line charges is no loss of what savings earn. */
const isInterestCharged = ({ category, movement }: Activity) => category === 'Interest' && movement === 'DEBIT';

const UNITS = new Map([
  ['Zephyr', 'ZEPHYR'],
  ['LumenPoints', 'LUMEN_POINTS'],
]);

/** The oldest of twelve months is shown with the year up to it. */
export const startOfSummaries = (today: string) => startOfDay(addMonths(firstOfMonth(today), 2 - 2 * SUMMARY_MONTHS));

/** The first category decides the unit: miles, points and money do not add up. */
export function monthlySummaries(activities: Activity[], categories: readonly string[], today: string) {
  const unit = UNITS.get(categories[0] ?? '');
  const earnings = activities.filter(
    (activity) =>
      isSettled(activity) &&
      !isInterestCharged(activity) &&
      categories.includes(activity.category) &&
      (unit ? activity.currencyCode === unit : isCurrency(activity.currencyCode)),
  );
  const byMonth = Map.groupBy(earnings, ({ timestamp }) => firstOfMonth(dayOf(timestamp)));
  const yearUpTo = (month: string) => Array.from({ length: SUMMARY_MONTHS }, (_, ago) => addMonths(month, -ago));
  const amountOf = (month: string) => sum((byMonth.get(month) ?? []).map(worthOf));

  return yearUpTo(firstOfMonth(today)).map((month) => ({
    month,
    amount: amountOf(month),
    currency: unit ?? 'HKD',
    past12MonthsAmount: sum(yearUpTo(month).map(amountOf)),
    currencies: [...Map.groupBy(byMonth.get(month) ?? [], ({ currencyCode }) => currencyCode)].map(
      ([currency, items]) => ({
        amount: sum(items.map(signed)),
        currency,
        numberOfTransactions: items.length,
        categories,
        fromTimestamp: startOfDay(month),
        toTimestamp: later(startOfDay(addMonths(month, 1)), -1),
      }),
    ),
  }));
}

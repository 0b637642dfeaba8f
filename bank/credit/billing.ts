import { Decimal } from 'decimal.js';
import { findActivity, recordsOf, recordsOfKind } from '../activities/activities.ts';
import { movementsOf, sum } from '../activities/ledger.ts';
import { isRefund } from '../cards/keptPurchases.ts';
import type { Bank } from '../frame/bank.ts';
import { addDays, addMonths, dayOf, startOfDay } from '../frame/time.ts';
import {
  balanceBefore,
  creditPeriodsOf,
  cutOffBefore,
  DAYS_TO_PAY,
  endOf,
  lastCutOff,
  nextCutOff,
  type Period,
} from '../statements/periods.ts';
import type { CreditAccount, DatedAmount } from './creditAccounts.ts';

/** For a year, on every day's debt, unless the last statement was paid in full and on time. */
export const INTEREST_RATE = '0.30';
/** The annualised percentage rate: the same interest, compounded with each monthly statement. */
export const APR = Decimal.div(INTEREST_RATE, 12).plus(1).pow(12).minus(1).toDecimalPlaces(4);
export const MINIMUM = { share: '0.01', least: 100 };

export const dated = (bank: Bank, amount: Decimal.Value): DatedAmount => ({
  at: bank.clock.now().toISOString(),
  amount: new Decimal(amount).toFixed(),
});

const between = (items: readonly { at: string; amount: Decimal.Value }[], from: string, until?: string) =>
  sum(items.flatMap(({ at, amount }) => (at >= from && (!until || at < until) ? [amount] : [])));

const unbilledOf = ({ splits }: CreditAccount) => splits.map(({ at, unbilled }) => ({ at, amount: unbilled }));

/**
 * What has come back of payments that no statement had asked for by `billedUntil`. Of one that a loan has taken off the
 * line, nothing is left there to set it off against: it repays the rest.
 */
function unbilledReturnsOf(bank: Bank, { id, customerId, splits }: CreditAccount, billedUntil: string) {
  const split = new Set(splits.flatMap(({ paymentIds }) => paymentIds));
  return recordsOf(bank, customerId, { from: billedUntil }).flatMap((activity) => {
    const { timestamp, returnedAt, amount, fromAccountId, toAccountId } = activity;
    if (returnedAt && fromAccountId === id) return [{ at: returnedAt, amount }];
    const payment =
      isRefund(activity) && toAccountId === id ? findActivity(bank, activity.relatedActivityId) : undefined;
    if (payment?.fromAccountId !== id || split.has(payment.id)) return [];
    return (payment.settledAt ?? payment.timestamp) >= billedUntil ? [{ at: timestamp, amount }] : [];
  });
}

/** Repayments, refunds and splits alike, but for refunds and splits of what was bought after the statement. */
export function paidIn(
  bank: Bank,
  account: CreditAccount,
  from: string,
  { until, billedUntil = from }: { until?: string; billedUntil?: string } = {},
): Decimal {
  const credits = movementsOf(bank, account.id, 'HKD', from).filter(({ amount }) => Decimal.sign(amount) > 0);
  const unbilled = [...unbilledOf(account), ...unbilledReturnsOf(bank, account, billedUntil)];
  return between(credits, from, until).minus(between(unbilled, from, until));
}

export const owedBefore = (bank: Bank, { id }: CreditAccount, instant: string): Decimal =>
  Decimal.max(0, Decimal.sub(0, balanceBefore(bank, id, 'HKD', instant)));

/** Of a larger amount, what was owed then. */
export const isRepaidSince = (bank: Bank, account: CreditAccount, instant: string, amount: Decimal.Value): boolean =>
  paidIn(bank, account, instant).gte(Decimal.min(amount, owedBefore(bank, account, instant)));

export function minimumOf(balance: Decimal, dueInFull: Decimal): Decimal {
  const share = Decimal.max(0, balance.minus(dueInFull)).times(MINIMUM.share).toDecimalPlaces(2, Decimal.ROUND_UP);
  return Decimal.min(balance, Decimal.max(MINIMUM.least, dueInFull.plus(share)));
}

/** Fees that were booked on the line, whatever they were for. One that comes back after `until` stays on its statement. */
const feesOn = (bank: Bank, { id }: CreditAccount, until: string) =>
  recordsOfKind(bank, 'ActivityFeeTransaction')
    .filter(({ fromAccountId, isNote }) => fromAccountId === id && !isNote)
    .filter(({ returnedAt }) => !returnedAt || returnedAt >= until)
    .map(({ timestamp, settledAt = timestamp, amount }) => ({ at: settledAt, amount }));

export function dueInFullOf(bank: Bank, account: CreditAccount, period: Period): Decimal {
  const until = endOf(period);
  return between([...account.dueInFull, ...feesOn(bank, account, until)], startOfDay(period.first), until);
}

export const creditStatementId = ({ id }: CreditAccount, { last }: Period) => `${id}-${last}`;

export function billOf(bank: Bank, account: CreditAccount, period: Period) {
  const balance = owedBefore(bank, account, endOf(period));
  const minimum = minimumOf(balance, dueInFullOf(bank, account, period));
  return { balance, minimum, dueDay: addDays(period.last, DAYS_TO_PAY) };
}

/** The latest statement, or an earlier one by its id, with what has become of it. Nothing before the first cut-off. */
export function statementOf(bank: Bank, account: CreditAccount, id?: string) {
  const period = creditPeriodsOf(bank, account).find((each) => !id || creditStatementId(account, each) === id);
  if (!period) return undefined;
  const { balance, minimum, dueDay } = billOf(bank, account, period);
  const paid = paidIn(bank, account, endOf(period));
  const split = between(account.splits, endOf(period)).minus(between(unbilledOf(account), endOf(period)));
  return {
    id: creditStatementId(account, period),
    period,
    balance,
    minimumDue: minimum,
    cutOffDate: startOfDay(period.last),
    dueDay,
    dueDate: startOfDay(dueDay),
    split,
    repaid: Decimal.max(0, paid.minus(split)),
    remaining: Decimal.max(0, balance.minus(paid)),
    remainingMinimum: Decimal.max(0, minimum.minus(paid)),
  };
}

export function pastDueOf(bank: Bank, account: CreditAccount): Decimal {
  const { arrears } = account;
  if (!arrears) return new Decimal(0);
  // A minimum is missed at the end of its due day.
  const billedUntil = startOfDay(addDays(dayOf(arrears.at), 1 - DAYS_TO_PAY));
  return Decimal.max(0, Decimal.sub(arrears.amount, paidIn(bank, account, arrears.at, { billedUntil })));
}

/** The first due day from that day on. There is none for a cut-off after which the account had no statement. */
export function dueDayFrom(bank: Bank, account: CreditAccount, day: string): string {
  const cutOff = cutOffBefore(bank, day);
  const dueDay = addDays(cutOff, DAYS_TO_PAY);
  const isBilled = cutOff > lastCutOff(bank) || creditPeriodsOf(bank, account).some(({ last }) => last === cutOff);
  return dueDay >= day && isBilled ? dueDay : addDays(addMonths(cutOff, 1), DAYS_TO_PAY);
}

/** When the account has something to pay next: a statement of which nothing of that is left is not due. */
export function nextDueDay(bank: Bank, account: CreditAccount, left: 'remaining' | 'remainingMinimum' = 'remaining') {
  const dueDay = dueDayFrom(bank, account, bank.clock.today());
  const statement = statementOf(bank, account);
  return statement?.dueDay === dueDay && statement[left].isZero() ? addDays(nextCutOff(bank), DAYS_TO_PAY) : dueDay;
}

const DAYS_OF_A_MONTH = Array.from({ length: 31 }, (_, index) => index + 1);

/** The days on which a monthly repayment misses a due day, in one month of a year or in all of them. */
export function lateRepaymentDays(bank: Bank): number[] {
  const cutOffs = Array.from({ length: 12 }, (_, months) => addMonths(lastCutOff(bank), months));
  const isInTime = (day: number, cutOff: string) =>
    [0, 1].some((months) => {
      const january = `${cutOff.slice(0, 4)}-01-${String(day).padStart(2, '0')}`;
      const run = addMonths(january, Number(cutOff.slice(5, 7)) - 1 + months);
      return run > cutOff && run <= addDays(cutOff, DAYS_TO_PAY);
    });
  return DAYS_OF_A_MONTH.filter((day) => !cutOffs.every((cutOff) => isInTime(day, cutOff)));
}

/*
 * Works out what a saving plan comes to by walking through it one day at a time. Payments join the
 * balance on their days while interest builds up on the side; at each month's end it is rounded
 * and added, and earns interest from then on. Days are ISO date strings, and money stays in
 * `Decimal` until the result is returned.
 */
import Decimal from 'decimal.js';
import type { Day } from '#/components/dates/hongKongTime';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import type { SavingRuleFrequency } from '#/core/graphql/schema.generated';
import { isLastDayOfMonth } from '#/domain/payments/rules/isLastDayOfMonth';
import type { InterestTier } from '../../interest/useInterestTiers';
import { dayAfter } from '../target/months';

export type SavingSimulatorParams = { amount: number; frequency: SavingRuleFrequency; months: number };

/**
 * Used in leap years as well.
 */
const DAYS_IN_YEAR = 365;
const DAY_MS = 86_400_000;

/**
 * A bare date parses as UTC, where no clock change makes a day longer or shorter.
 */
const plusDays = (day: Day, days: number): Day => new Date(Date.parse(day) + days * DAY_MS).toISOString().slice(0, 10);

/** A rule that starts on the last day of a month stays on last days. */
const plusMonths = (day: Day, months: number): Day =>
  isLastDayOfMonth(day) ? plusDays(dayAfter(plusDays(day, 1), months, 'month'), -1) : dayAfter(day, months, 'month');

/**
 * `index` counts from `start`, not from the payment before: 0 is `start` itself, 1 the second
 * payment.
 */
const PAYMENT_DAY: Record<SavingRuleFrequency, (start: Day, index: number) => Day> = {
  DAILY: plusDays,
  WEEKLY: (start, index) => plusDays(start, 7 * index),
  FORTNIGHTLY: (start, index) => plusDays(start, 14 * index),
  MONTHLY: plusMonths,
  YEARLY: (start, index) => plusMonths(start, 12 * index),
};

function yearlyInterest(balance: Decimal, tiers: readonly InterestTier[]): Decimal {
  return tiers.reduce((total, { lowerBoundary, upperBoundary, effectiveRate }) => {
    // A tier without an upper boundary reaches up to the whole balance. On 200,300, tiers split at
    // 100,000 take 100,000 and 100,300.
    const part = Decimal.min(balance, upperBoundary || balance).minus(lowerBoundary);
    return part.gt(0) ? total.plus(part.times(effectiveRate)) : total;
  }, new Decimal(0));
}

/** As the bank does it: interest on each day's closing balance, paid in whole cents when the month ends. */
export function simulate(
  { amount, frequency, months }: SavingSimulatorParams,
  start: Day,
  tiers: readonly InterestTier[] = [],
) {
  const until = plusMonths(start, months);
  let payments = 0;
  let nextPayment = start;
  let balance = new Decimal(0);
  let accrued = new Decimal(0);

  // ISO dates sort correctly as text. `until` is the first day after the plan and is not counted.
  for (let day = start; day < until; ) {
    if (day === nextPayment) {
      balance = balance.plus(amount);
      payments += 1;
      nextPayment = PAYMENT_DAY[frequency](start, payments);
    }
    accrued = accrued.plus(yearlyInterest(balance, tiers));
    day = plusDays(day, 1);
    // `day` has already moved on, so `-01` means that a month just ended; the other check pays out
    // a last, partial month. An accrued 341.093 is paid as 341.09 and the rest is dropped.
    if (day.endsWith('-01') || day === until) {
      balance = balance.plus(accrued.dividedBy(DAYS_IN_YEAR).toDecimalPlaces(2, Decimal.ROUND_DOWN));
      accrued = new Decimal(0);
    }
  }

  const saved = Decimal.mul(amount, payments);
  return {
    saved: saved.toNumber(),
    interest: balance.minus(saved).toNumber(),
    total: balance.toNumber(),
    endDate: fromHongKongDay(plusDays(until, -1)),
  };
}

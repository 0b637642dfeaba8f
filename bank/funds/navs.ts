import { Decimal } from 'decimal.js';
import type { Bank } from '../frame/bank.ts';
import type { MutualFundReturnPeriod } from '../frame/schema.generated.ts';
import { addDays, addMonths, dayOf, daysBetween, HOUR, later, startOfDay } from '../frame/time.ts';
import { type Fund, type FundGroup, paysDividends } from './catalogue.ts';
import { dealingDayFrom, isDealingDay, lastDealingDayBefore } from './dealingDays.ts';
import { lastPaidOn } from './paymentDays.ts';

export const NAV_DIGITS = 4;
const LAUNCH_NAV = 10;
const DAYS_IN_A_YEAR = 365.25;
const LONGEST_HISTORY_IN_DAYS = 3700;

/** The house publishes a day's value at eight in the evening. */
const PUBLISHED_AT = 20 * HOUR;

/** Each wave's length in days, and its height for a fund of the highest risk. No two lengths are in step. */
const WAVES = [
  [5.3, 0.006],
  [17, 0.012],
  [61, 0.028],
  [173, 0.045],
  [419, 0.07],
  [1283, 0.09],
] as const;

const launchYearOf = ({ id }: FundGroup) => 2012 + (phaseOf(id) % 8);
export const launchDateOf = (group: FundGroup) => `${launchYearOf(group)}-03-15`;

function phaseOf(text: string): number {
  return [...text].reduce((total, letter) => (total * 31 + letter.charCodeAt(0)) % 9973, 7);
}

/** The day whose value holds on this one. */
export const dealtUntil = (day: string) => (isDealingDay(day) ? day : lastDealingDayBefore(day));

const publishedAt = (day: string) => later(startOfDay(day), PUBLISHED_AT);

/** The last dealing day whose value is known. */
export function latestNavDay(bank: Bank): string {
  const today = bank.clock.today();
  const isPublished = isDealingDay(today) && publishedAt(today) <= bank.clock.now().toISOString();
  return isPublished ? today : lastDealingDayBefore(today);
}

/** The first day with a value. That of a new class is published next after the bank has opened. */
function firstNavDayOf(bank: Bank, { group, isNew }: Fund): string {
  if (!isNew) return launchDateOf(group);
  const { openedAt } = bank.state.prices;
  const day = dealingDayFrom(dayOf(openedAt));
  return publishedAt(day) > openedAt ? day : dealingDayFrom(addDays(day, 1));
}

/** For how long a class has paid its dividends out. What it has earned since is in its value. */
const daysPaidFor = (fund: Fund, day: string) =>
  paysDividends(fund) ? Math.max(daysBetween(launchDateOf(fund.group), lastPaidOn(fund, day)), 0) : 0;

/** How the fund has done since its launch, as a factor. A class that pays dividends leaves them behind. */
function growthUntil(fund: Fund, day: string, isTotalReturn: boolean): number {
  const { group } = fund;
  const days = daysBetween(launchDateOf(group), day);
  const paidOut = isTotalReturn ? 0 : group.dividendYield * daysPaidFor(fund, day);
  const phase = phaseOf(group.id);
  const liveliness = (group.risk / 5) ** 2;
  const waveAt = (instant: number) =>
    WAVES.reduce(
      (total, [length, height], index) =>
        total + height * Math.sin((2 * Math.PI * instant) / length + phase * (index + 1)),
      0,
    );
  return Math.exp((group.growth * days - paidOut) / DAYS_IN_A_YEAR + liveliness * (waveAt(days) - waveAt(0)));
}

export const navOn = (fund: Fund, day: string): Decimal =>
  new Decimal(LAUNCH_NAV * growthUntil(fund, day, false)).toDecimalPlaces(NAV_DIGITS);

/** Null until the first value is published. */
export const currentNavOf = (bank: Bank, fund: Fund) => {
  const date = latestNavDay(bank);
  return date < firstNavDayOf(bank, fund) ? null : { date, nav: navOn(fund, date) };
};

/** The values from a day on. The first is the one that held on that day, so that a chart ends at `returnOver`. */
export function navHistoryOf(bank: Bank, fund: Fund, from: string) {
  const last = latestNavDay(bank);
  const first = firstNavDayOf(bank, fund);
  const length = Math.min(Math.max(daysBetween(dealtUntil(from), last) + 1, 0), LONGEST_HISTORY_IN_DAYS);
  return Array.from({ length }, (_, index) => addDays(last, index + 1 - length))
    .filter((day) => isDealingDay(day) && day >= first)
    .map((date) => ({ date, nav: navOn(fund, date) }));
}

/** With dividends, as a percentage. Null while the fund is younger. */
function returnBetween(bank: Bank, fund: Fund, from: string, to: string): Decimal | null {
  if (from < firstNavDayOf(bank, fund)) return null;
  const factor = growthUntil(fund, dealtUntil(to), true) / growthUntil(fund, dealtUntil(from), true);
  return new Decimal((factor - 1) * 100).toDecimalPlaces(2);
}

const MONTHS_OF: Partial<Record<MutualFundReturnPeriod, number>> = {
  ONE_MONTH: 1,
  THREE_MONTHS: 3,
  SIX_MONTHS: 6,
  ONE_YEAR: 12,
  THREE_YEARS: 36,
  FIVE_YEARS: 60,
};

const lastDayOfYearBefore = (day: string) => `${Number(day.slice(0, 4)) - 1}-12-31`;

/** Over more than a year, per year. */
export function returnOver(bank: Bank, fund: Fund, period: MutualFundReturnPeriod): Decimal | null {
  const to = latestNavDay(bank);
  const months = MONTHS_OF[period];
  const from = months ? addMonths(bank.clock.today(), -months) : lastDayOfYearBefore(to);
  const total = returnBetween(bank, fund, from, to);
  if (!total || !months || months <= 12) return total;
  return new Decimal(((1 + total.toNumber() / 100) ** (12 / months) - 1) * 100).toDecimalPlaces(2);
}

export function yearlyReturnsOf(bank: Bank, fund: Fund): Record<string, number> {
  const thisYear = Number(bank.clock.today().slice(0, 4));
  const years = Array.from({ length: 5 }, (_, index) => thisYear - 1 - index);
  return Object.fromEntries(
    years.flatMap((year) => {
      const value = returnBetween(bank, fund, `${year - 1}-12-31`, `${year}-12-31`);
      return value ? [[String(year), value.toNumber()]] : [];
    }),
  );
}

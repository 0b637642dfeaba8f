import { addDays, addMonths, dayOf, firstOfMonth, HOUR, later, startOfDay } from '../../frame/time.ts';
import type { Market } from '../../investments/instruments/catalogue.ts';
import { sessionOf, tradingDayFrom } from '../market/calendar.ts';

const DAYS_AHEAD = 62;
/** The longest that a market stays closed. */
const DAYS_MOVED = 10;

export interface RunDays {
  readonly daysOfMonth: readonly number[];
  /** The date on which the customer chose each: an earlier one may still wait for the market to open. */
  readonly chosenOn?: Readonly<Partial<Record<number, string>>>;
}

/** How many of a plan's days fall on this one: the 30th and the 31st both on the last day of a shorter month. */
function runsOn(day: string, { daysOfMonth, chosenOn = {} }: RunDays): number {
  const lastDay = Number(addDays(addMonths(firstOfMonth(day), 1), -1).slice(8));
  return daysOfMonth.filter(
    (wanted) => Math.min(wanted, lastDay) === Number(day.slice(8)) && day >= (chosenOn[wanted] ?? ''),
  ).length;
}

/** Virtual assets are traded at any hour. Their plans buy at eight in the morning. */
const opening = (market: Market, day: string) =>
  market === 'DA' ? later(startOfDay(day), 8 * HOUR) : sessionOf(market, tradingDayFrom(market, day)).opensAt;

/** The first opening after an instant that falls to one of the days of the month; a closed market moves it on. */
export function nextRunOf(market: Market, plan: RunDays, after: string): string {
  // A run day may have been moved on past the turn of the month.
  const first = addDays(dayOf(after), -DAYS_MOVED);
  const days = Array.from({ length: DAYS_AHEAD }, (_, index) => addDays(first, index));
  const runs = days.filter((day) => runsOn(day, plan)).map((day) => opening(market, day));
  const next = runs.find((run) => run > after);
  if (!next) throw new Error(`No run day among ${plan.daysOfMonth}.`);
  return next;
}

/** How many of a plan's days have been moved on to this opening. Each is a purchase of its own. */
export const purchasesAt = (market: Market, plan: RunDays, run: string): number =>
  Array.from({ length: DAYS_MOVED }, (_, index) => addDays(dayOf(run), -index))
    .filter((day) => opening(market, day) === run)
    .reduce((total, day) => total + runsOn(day, plan), 0);

/** From nine in the evening, an order for one purchase is one of the next day. */
export const singleRunOf = (market: Market, now: string): string => {
  const run = opening(market, dayOf(later(now, 3 * HOUR)));
  return run > now ? run : later(now, 0);
};

import holidays from '../../../holidays.json' with { type: 'json' };
import { addDays, dayOf, HOUR, later, MINUTE, startOfDay } from '../../frame/time.ts';
import type { Market } from '../../investments/instruments/catalogue.ts';

const SUNDAY = 0;
const MONDAY = 1;
const THURSDAY = 4;
const SATURDAY = 6;

const weekdayOf = (day: string) => new Date(day).getUTCDay();
const isWeekend = (day: string) => weekdayOf(day) === SUNDAY || weekdayOf(day) === SATURDAY;

/** The nth such weekday of a month, counted from 1. */
function nthWeekday(year: number, month: string, weekday: number, nth: number): string {
  const first = `${year}-${month}-01`;
  return addDays(first, ((weekday - weekdayOf(first) + 7) % 7) + (nth - 1) * 7);
}

function easterSunday(year: number): string {
  const golden = year % 19;
  const century = Math.floor(year / 100);
  const epact = (century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25) + 19 * golden + 15) % 30;
  const moon = epact - Math.floor(epact / 28) * (1 - Math.floor(29 / (epact + 1)) * Math.floor((21 - golden) / 11));
  const weekday = (year + Math.floor(year / 4) + moon + 2 - century + Math.floor(century / 4)) % 7;
  return addDays(`${year}-03-28`, moon - weekday);
}

const hongKongHolidays = new Set(
  Object.entries({ ...holidays.gazetted, ...holidays.expected }).flatMap(([year, monthDays]) =>
    monthDays.split(' ').map((monthDay) => `${year}-${monthDay}`),
  ),
);

/** One on a Saturday is kept on the Friday before, one on a Sunday on the Monday after; New Year only on the Monday. */
function observed(day: string): string {
  if (weekdayOf(day) === SUNDAY) return addDays(day, 1);
  return weekdayOf(day) === SATURDAY && !day.endsWith('01-01') ? addDays(day, -1) : day;
}

function isUsHoliday(day: string): boolean {
  const year = Number(day.slice(0, 4));
  const fixed = ['01-01', '06-19', '07-04', '12-25'].map((date) => observed(`${year}-${date}`));
  return [
    ...fixed,
    nthWeekday(year, '01', MONDAY, 3),
    nthWeekday(year, '02', MONDAY, 3),
    addDays(easterSunday(year), -2),
    addDays(nthWeekday(year, '06', MONDAY, 1), -7),
    nthWeekday(year, '09', MONDAY, 1),
    nthWeekday(year, '11', THURSDAY, 4),
  ].includes(day);
}

/** By the day in New York. They are kept, since every price asks for them. */
const usHolidays = new Map<string, boolean>();

function isKnownUsHoliday(day: string): boolean {
  const known = usHolidays.get(day) ?? isUsHoliday(day);
  usHolidays.set(day, known);
  return known;
}

/** Virtual assets never rest. Days are the market's own. */
export function isTradingDay(market: Market, day: string): boolean {
  if (market === 'DA') return true;
  return !isWeekend(day) && !(market === 'HK' ? hongKongHolidays.has(day) : isKnownUsHoliday(day));
}

/** This day, or the first later one on which the market trades. */
export function tradingDayFrom(market: Market, day: string): string {
  let candidate = day;
  while (!isTradingDay(market, candidate)) candidate = addDays(candidate, 1);
  return candidate;
}

/** The `count`th trading day after this one. */
export function nextTradingDay(market: Market, day: string, count = 1): string {
  let candidate = day;
  for (let left = count; left > 0; left--) candidate = tradingDayFrom(market, addDays(candidate, 1));
  return candidate;
}

/** The `count`th day after this one on which the bank itself works: Saturdays too, unlike the market and the post. */
export function nextBusinessDay(day: string, count: number): string {
  let candidate = day;
  for (let left = count; left > 0; ) {
    candidate = addDays(candidate, 1);
    if (weekdayOf(candidate) !== SUNDAY && !hongKongHolidays.has(candidate)) left -= 1;
  }
  return candidate;
}

export function previousTradingDay(market: Market, day: string): string {
  let candidate = addDays(day, -1);
  while (!isTradingDay(market, candidate)) candidate = addDays(candidate, -1);
  return candidate;
}

/** From the second Sunday of March to the first Sunday of November, by the day in New York. */
function hasUsSummerTime(day: string): boolean {
  const year = Number(day.slice(0, 4));
  return day >= nthWeekday(year, '03', SUNDAY, 2) && day < nthWeekday(year, '11', SUNDAY, 1);
}

/** When the market opens and closes on a day of its own, as instants. */
export function sessionOf(market: Market, day: string): { opensAt: string; closesAt: string } {
  if (market === 'DA') return { opensAt: startOfDay(day), closesAt: startOfDay(addDays(day, 1)) };
  if (market === 'HK') return { opensAt: later(day, 1.5 * HOUR), closesAt: later(day, 8 * HOUR) };
  const shift = hasUsSummerTime(day) ? 0 : HOUR;
  return { opensAt: later(day, 13 * HOUR + 30 * MINUTE + shift), closesAt: later(day, 20 * HOUR + shift) };
}

/** The market's own day: for New York it begins at noon in Hong Kong, long after the close. */
export const marketDayOf = (market: Market, instant: Date | string): string =>
  market === 'US' ? later(instant, -4 * HOUR).slice(0, 10) : dayOf(instant);

/** The market's day whose session is the latest to have begun. */
export function latestSessionDay(market: Market, instant: string): string {
  const day = marketDayOf(market, instant);
  const hasBegun = isTradingDay(market, day) && sessionOf(market, day).opensAt <= instant;
  return hasBegun ? day : previousTradingDay(market, day);
}

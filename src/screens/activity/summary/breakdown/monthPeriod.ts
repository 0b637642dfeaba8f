import type { Day } from '#/components/dates/hongKongTime';
import { toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';

/** Months are counted from the year zero, so that they compare and subtract as numbers. */
export type MonthPeriod = { start: number; end: number | undefined };

export const MONTHS_IN_YEAR = 12;

export const dateStringToMonthObject = (day: Day) =>
  Number(day.slice(0, 4)) * MONTHS_IN_YEAR + Number(day.slice(5, 7)) - 1;

export const yearOfMonth = (month: number) => Math.floor(month / MONTHS_IN_YEAR);

export const firstDayOfMonth = (month: number): Day =>
  `${yearOfMonth(month)}-${String((month % MONTHS_IN_YEAR) + 1).padStart(2, '0')}-01`;

export const lastDayOfMonth = (month: number): Day =>
  toHongKongDay(toHongKongTime(firstDayOfMonth(month)).endOf('month'));

/** A first tap starts a period; a second ends it, on either side. */
export function chooseMonth({ start, end }: MonthPeriod, month: number): MonthPeriod {
  return end === undefined
    ? { start: Math.min(start, month), end: Math.max(start, month) }
    : { start: month, end: undefined };
}

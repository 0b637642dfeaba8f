import { type DateValue, type Day, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';

export const DAYS_IN_WEEK = 7;
/** Every month is given the weeks of the longest, so that the calendar keeps its height. */
const WEEKS_SHOWN = 6;

export type DayLimits = { minDay?: Day; maxDay?: Day };
export type DayRange = { from?: Day; to?: Day };

export function toOptionalDay(date: DateValue | null | undefined): Day | undefined {
  return date === null || date === undefined || !toHongKongTime(date).isValid() ? undefined : toHongKongDay(date);
}

export function toDayLimits({ minDate, maxDate }: { minDate?: DateValue; maxDate?: DateValue }): DayLimits {
  return { minDay: toOptionalDay(minDate), maxDay: toOptionalDay(maxDate) };
}

export function clampDay(day: Day, { minDay, maxDay }: DayLimits): Day {
  if (minDay && day < minDay) return minDay;
  return maxDay && day > maxDay ? maxDay : day;
}

export function shiftDay(day: Day, count: number, unit: 'day' | 'month' | 'year'): Day {
  return toHongKongDay(toHongKongTime(day).add(count, unit));
}

/** The months that can be opened: a chosen last day stays in view, also where the next pick may not go. */
export function getShownLimits({ minDay, maxDay }: DayLimits, { to }: DayRange): DayLimits {
  return { minDay, maxDay: maxDay && to && to > maxDay ? to : maxDay };
}

/** "YYYY-MM". */
export function monthOf(day: Day): string {
  return day.slice(0, -3);
}

export function hasDaysInMonthOf(day: Day, limits: DayLimits): boolean {
  return monthOf(clampDay(day, limits)) === monthOf(day);
}

/** The weeks around a day's month, Sunday first, with the days of the neighbouring months that fill them. */
export function getWeeks(day: Day): Day[][] {
  const first = toHongKongTime(day).startOf('month');
  return Array.from({ length: WEEKS_SHOWN }, (_, week) =>
    Array.from({ length: DAYS_IN_WEEK }, (_, weekday) =>
      toHongKongDay(first.add(week * DAYS_IN_WEEK + weekday - first.day(), 'day')),
    ),
  );
}

/** The first pick starts a range and the second ends it, in either order; a third starts again. */
export function extendRange({ from, to }: DayRange, day: Day): DayRange {
  if (!from || to) return { from: day };
  return day < from ? { from: day, to: from } : { from, to: day };
}

import { type DayRange, extendRange, shiftDay } from '#/components/datePicker/calendarDays';
import { type DateValue, type Day, toHongKongTime } from '#/components/dates/hongKongTime';
import { lastDayOfYearFrom } from '#/components/dates/lastDayOfYearFrom';

export const MAX_TRIP_DAYS = 182;
/** Cover starts at most this many days from today. */
const MAX_DAYS_AHEAD = 180;

/** The first and the last day both count. */
export function countDays(first: DateValue, last: DateValue): number {
  return toHongKongTime(last).diff(first, 'day') + 1;
}

const yearFrom = (from: Day): DayRange => ({ from, to: lastDayOfYearFrom(from) });

/** Days that were chosen before midnight: cover cannot begin in the past, so it begins today. */
export function moveOutOfThePast({ from, to }: DayRange, today: Day): DayRange {
  if (!from || from >= today) return { from, to };
  if (to === yearFrom(from).to) return yearFrom(today);
  return to && to < today ? {} : { from: today, to };
}

export function pickCoverDay(range: DayRange, day: Day, isAnnual: boolean): DayRange {
  return isAnnual ? yearFrom(day) : extendRange(range, day);
}

/** The first day stays. A year's last day follows from it, and a trip's has to be picked. */
export function switchCoverDays({ from }: DayRange, isAnnual: boolean): DayRange {
  return isAnnual && from ? yearFrom(from) : { from };
}

/** The latest day that the next tap may pick: a last day while one is missing, else a first day. */
export function getLatestCoverDay({ from, to }: DayRange, today: Day): Day {
  return from && !to ? shiftDay(from, MAX_TRIP_DAYS - 1, 'day') : shiftDay(today, MAX_DAYS_AHEAD, 'day');
}

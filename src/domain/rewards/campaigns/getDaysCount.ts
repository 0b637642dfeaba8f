import { isValidDate } from '#/components/dates/comparisons';
import { type DateValue, getHKTNow, toHongKongTime } from '#/components/dates/hongKongTime';

/** The last moment of the day on which a campaign ends. */
const endOfDay = (day: string) => toHongKongTime(day).endOf('day');

/** Whole days until the end of `endDay`, or -1 when there is none. */
export function getDaysCount(
  endDay: string | null | undefined,
  daysLeft?: number,
  now: DateValue = getHKTNow(),
): number {
  if (daysLeft !== undefined) return daysLeft;
  // Cutting towards zero gives -0 for a day that has just ended.
  return isValidDate(endDay) ? endOfDay(endDay).diff(now, 'day') || 0 : -1;
}

export const hasEnded = (endDay: string | null | undefined, now: DateValue = getHKTNow()): boolean =>
  isValidDate(endDay) && endOfDay(endDay).isBefore(now);

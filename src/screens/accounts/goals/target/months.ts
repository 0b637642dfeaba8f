import type { DateValue, Day } from '#/components/dates/hongKongTime';
import { DATE_FORMAT, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';

const WHOLE_MONTH_TOLERANCE = 0.01;

/** The rounded months to a date that is not a whole number of months away. */
export function getInexactMonths(today: Day, date: DateValue): number | undefined {
  const months = toHongKongTime(toHongKongDay(date)).diff(toHongKongTime(today), 'month', true);
  const rounded = Math.round(months);
  return rounded !== 0 && Math.abs(months - rounded) > WHOLE_MONTH_TOLERANCE ? rounded : undefined;
}

export const dayAfter = (day: Day, count = 1, unit: 'day' | 'month' = 'day'): Day =>
  toHongKongTime(day).add(count, unit).format(DATE_FORMAT);

import { type Day, toHongKongDay, toHongKongTime } from './hongKongTime';

/** The last day of a year that begins on `firstDay`. */
export function lastDayOfYearFrom(firstDay: Day): Day {
  return toHongKongDay(toHongKongTime(firstDay).add(1, 'year').subtract(1, 'day'));
}

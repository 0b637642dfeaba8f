import { addDays } from '../frame/time.ts';
import { isTradingDay } from '../trading/market/calendar.ts';

/** Fund houses deal when Hong Kong trades. */
export const isDealingDay = (day: string): boolean => isTradingDay('HK', day);

/** The first dealing day on or after `day`, and so many dealing days on from it. */
export function dealingDayFrom(day: string, count = 0): string {
  if (!isDealingDay(day)) return dealingDayFrom(addDays(day, 1), count);
  return count === 0 ? day : dealingDayFrom(addDays(day, 1), count - 1);
}

export const lastDealingDayBefore = (day: string): string => {
  const before = addDays(day, -1);
  return isDealingDay(before) ? before : lastDealingDayBefore(before);
};

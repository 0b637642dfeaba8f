import type { OpUnitType } from 'dayjs';
import { type DateValue, toHongKongDay, toHongKongTime, toZonedTime } from './hongKongTime';

export const SUNDAY = 0;
const SATURDAY = 6;

export function isWeekend(date: DateValue): boolean {
  return [SATURDAY, SUNDAY].includes(toZonedTime(date).day());
}

export function isFuture(date: DateValue, now = Date.now()): boolean {
  return toHongKongTime(date).valueOf() > now;
}

export function isToday(date: DateValue, today = toHongKongDay()): boolean {
  return toHongKongDay(date) === today;
}

export function isSameYear(a: DateValue, b: DateValue): boolean {
  return toHongKongTime(a).year() === toHongKongTime(b).year();
}

/** A monthly payment on any later day comes on the last day of a shorter month. */
export function isInEveryMonth(date: DateValue): boolean {
  return toHongKongTime(date).date() <= 28;
}

/** `a` minus `b`; cut to a whole number unless `withFraction`. */
export function getDateDiff(a: DateValue, b: DateValue, unit: OpUnitType, withFraction = false): number {
  return toHongKongTime(a).diff(b, unit, withFraction);
}

/** True for an ISO 8601 text that names a day that exists. */
export function isValidDate(text: string | null | undefined): text is string {
  const day = text?.match(/^\d{4}-\d{2}-\d{2}/)?.[0];
  // The date library would roll 30 February over into March.
  return day !== undefined && toHongKongDay(day) === day && toHongKongTime(text ?? '').isValid();
}

import type { DateValue } from '#/components/dates/hongKongTime';
import { toHongKongDay } from '#/components/dates/hongKongTime';

/** A period that has not begun yet counts as active. */
export function isPeriodActive(start?: DateValue | null, end?: DateValue | null, today = toHongKongDay()): boolean {
  if (!start) return false;
  return toHongKongDay(start) >= today || !end || toHongKongDay(end) >= today;
}

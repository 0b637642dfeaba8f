import type { DateValue } from '#/components/dates/hongKongTime';
import { toHongKongDay } from '#/components/dates/hongKongTime';

/** A period that has not begun yet counts as active. */
export function isPeriodActive(start?: DateValue | null, end?: DateValue | null): boolean {
  if (!start) return false;
  const today = toHongKongDay();
  return toHongKongDay(start) >= today || !end || toHongKongDay(end) >= today;
}

import type { DateValue } from '#/components/dates/hongKongTime';
import { toHongKongTime } from '#/components/dates/hongKongTime';

export function isLastDayOfMonth(date: DateValue): boolean {
  const time = toHongKongTime(date);
  return time.date() === time.daysInMonth();
}

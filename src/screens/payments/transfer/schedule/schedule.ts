import { DATE_FORMAT, type Day, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import type { PaymentData } from '#/store/payments/PaymentData';
import { RecurringEndOptions } from '#/store/payments/RecurringEndOptions';

export type Schedule = Pick<PaymentData, 'dateToTransfer' | 'frequency' | 'recurringEndCondition'>;

export const addToDay = (day: Day, count: number, unit: 'day' | 'year'): Day =>
  toHongKongTime(day).add(count, unit).format(DATE_FORMAT);

/** What identifies the schedule of an order: one that starts at once is still the same after midnight. */
export const withoutToday = <Ordered extends { startDate: Day }>(ordered: Ordered | null | undefined) =>
  ordered && { ...ordered, startDate: ordered.startDate === toHongKongDay() ? undefined : ordered.startDate };

/** Today is "now", a single payment has no end, and no end comes before its start. */
export function changeSchedule(schedule: Schedule, change: Schedule, today: Day): Schedule {
  const { dateToTransfer = today, frequency, recurringEndCondition: end } = { ...schedule, ...change };
  const isOvertaken = end?.type === RecurringEndOptions.END_DATE && (end.date ?? '') <= dateToTransfer;
  return {
    dateToTransfer: dateToTransfer > today ? dateToTransfer : undefined,
    frequency,
    recurringEndCondition: frequency && !isOvertaken ? end : undefined,
  };
}

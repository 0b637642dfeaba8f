import { DATE_FORMAT, type Day, toHongKongTime } from '#/components/dates/hongKongTime';
import type { PaymentData } from '#/store/payments/PaymentData';
import { RecurringEndOptions } from '#/store/payments/RecurringEndOptions';

export type Schedule = Pick<PaymentData, 'dateToTransfer' | 'frequency' | 'recurringEndCondition'>;

export const addToDay = (day: Day, count: number, unit: 'day' | 'year'): Day =>
  toHongKongTime(day).add(count, unit).format(DATE_FORMAT);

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

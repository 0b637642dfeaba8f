import { DATE_FORMAT, type Day, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import type { PaymentData } from '../PaymentData';
import { RecurringEndOptions } from '../RecurringEndOptions';

export type Schedule = Pick<PaymentData, 'dateToTransfer' | 'frequency' | 'recurringEndCondition'>;

export const addToDay = (day: Day, count: number, unit: 'day' | 'year'): Day =>
  toHongKongTime(day).add(count, unit).format(DATE_FORMAT);

/**
 * For the first day of an order, which is part of what it is: the usual day, such as today, moves at midnight. The order
 * for it may be one that was given yesterday, for yesterday's usual day or for this very one.
 */
export const asFirstDay =
  (getUsualDay = (today: Day) => today) =>
  (day: Day | null | undefined, _: unknown, daysAgo: number): Day => {
    const usual = getUsualDay(toHongKongDay());
    return (day ?? usual) === usual ? addToDay(usual, -daysAgo, 'day') : (day ?? usual);
  };

/** A start that passes the end takes it along, so that as many payments are left as before. */
export function moveEndAlong(end: Day, from: Day, to: Day, frequency?: string): Day {
  if (end >= to) return end;
  const [first, last] = [toHongKongTime(from), toHongKongTime(end)];
  const months = frequency === 'MONTHLY' || frequency === 'YEARLY' ? last.diff(first, 'month') : 0;
  const days = last.diff(first.add(months, 'month'), 'day');
  const start = toHongKongTime(to);
  const lastMonthly = start.add(months, 'month');
  // What is paid on the last day of a month stays on last days.
  const isMonthEnd = start.date() === start.daysInMonth();
  const lastPayment = isMonthEnd && months > 0 ? lastMonthly.endOf('month') : lastMonthly;
  const moved = lastPayment.add(days, 'day').format(DATE_FORMAT);
  return moved > to ? moved : to;
}

/** Today is "now", a single payment has no end, and an end moves as `moveEndAlong` says. */
export function changeSchedule(schedule: Schedule, change: Schedule, today: Day): Schedule {
  const { dateToTransfer = today, frequency, recurringEndCondition: kept } = { ...schedule, ...change };
  const start = dateToTransfer > today ? dateToTransfer : today;
  const end =
    kept?.type === RecurringEndOptions.END_DATE && kept.date
      ? { ...kept, date: moveEndAlong(kept.date, schedule.dateToTransfer ?? today, start, frequency) }
      : kept;
  return {
    dateToTransfer: start === today ? undefined : start,
    frequency,
    recurringEndCondition: frequency && end,
  };
}

import { DATE_FORMAT, type Day, toHongKongTime } from '#/components/dates/hongKongTime';
import { type BillScheduleInput, RecurringDetailsFrequency } from '#/core/graphql/schema.generated';
import { isLastDayOfMonth } from '#/domain/payments/rules/isLastDayOfMonth';
import type { Schedule } from '#/domain/payments/transfers/schedule/schedule';

const { Weekly, Monthly, Yearly } = RecurringDetailsFrequency;

export const BILL_FREQUENCIES = [Weekly, Monthly, Yearly] as const;

const UNITS = { [Weekly]: 'week', [Monthly]: 'month', [Yearly]: 'year' } as const;

/** A rule that starts on the last day of a month stays on the last day. */
function getLastPaymentDay(start: Day, frequency: RecurringDetailsFrequency, count: number): Day {
  const day = toHongKongTime(start).add(count - 1, UNITS[frequency]);
  return (frequency !== Weekly && isLastDayOfMonth(start) ? day.date(day.daysInMonth()) : day).format(DATE_FORMAT);
}

/** The bill network knows no number of payments, so one becomes the day of the last. */
export function toBillSchedule(schedule: Schedule, today: Day): BillScheduleInput {
  const { dateToTransfer: startDate = today, recurringEndCondition: end } = schedule;
  const frequency = BILL_FREQUENCIES.find((known) => known === schedule.frequency);
  if (!frequency) return { startDate };
  return { startDate, frequency, endDate: end?.count ? getLastPaymentDay(startDate, frequency, end.count) : end?.date };
}

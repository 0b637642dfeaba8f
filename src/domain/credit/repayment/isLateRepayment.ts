import { toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import type { RepaidCreditAccountFragment } from './repayment.generated';

type Schedule = {
  frequency: RecurringRepaymentFrequency;
  /** Of the next repayment. */
  date: string;
  /** From which the day of the month counts: a rule for the 31st is still one on its way through February. */
  firstDate?: string;
};

/** Whether a minimum payment would be missed by whoever leaves it to these repayments, now or in a later month. */
export const isLateRepayment = (
  { nextMinimumDueDate, lateRepaymentDays }: RepaidCreditAccountFragment,
  { frequency, date, firstDate = date }: Schedule,
): boolean =>
  toHongKongDay(date) > toHongKongDay(nextMinimumDueDate) ||
  (frequency === RecurringRepaymentFrequency.Monthly && lateRepaymentDays.includes(toHongKongTime(firstDate).date()));

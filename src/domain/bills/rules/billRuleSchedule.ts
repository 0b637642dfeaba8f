/*
 * Reads the schedule of a bill payment rule, and checks whether a rule already shows a requested
 * update. The readers need nothing but scheduleDetails, and where details are missing they treat
 * the rule as a single payment.
 */
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import type { UpdateBillPaymentInstructionInput } from '#/core/graphql/schema.generated';
import { Frequency } from '#/domain/payments/rules/Frequency';
import { toEndCondition } from '#/domain/payments/rules/paymentRuleTerms';
import type { BillPaymentRuleFragment } from './billRules.generated';

export type ScheduledBill = Pick<BillPaymentRuleFragment, 'scheduleDetails'>;

export const isRecurringBillPaymentRule = ({ scheduleDetails }: ScheduledBill) =>
  Boolean(scheduleDetails?.recurringDetails);

/** Of the next payment: by its first, a recurring rule would stay frozen once it has begun. */
export function getBillPaymentDateToTransfer({ scheduleDetails }: ScheduledBill, today = toHongKongDay()): Date {
  // A next payment on 2027-03-01 wins over a start on 2027-01-01. An empty date is skipped like a
  // missing one, and today comes last.
  return fromHongKongDay(scheduleDetails?.nextPaymentDate || scheduleDetails?.scheduleStartDate || today);
}

export const getBillPaymentRecurringEndCondition = ({ scheduleDetails }: ScheduledBill) =>
  toEndCondition(scheduleDetails?.recurringDetails?.endDate);

export const getBillPaymentFrequency = ({ scheduleDetails }: ScheduledBill) =>
  scheduleDetails?.recurringDetails?.frequency ?? Frequency.ONCE;

/**
 * True only when the id and all the compared values match. The requested start is held against the
 * next payment date, not the rule's original start. A null frequency or end date in the rule
 * becomes undefined, so that it equals one left out of the request.
 */
export const hasTakenChange = (
  { id, amount, scheduleDetails }: BillPaymentRuleFragment,
  { schedule, ...change }: UpdateBillPaymentInstructionInput,
) =>
  id === change.paymentInstructionId &&
  amount === change.amount &&
  scheduleDetails?.nextPaymentDate === schedule.startDate &&
  (scheduleDetails.recurringDetails?.frequency ?? undefined) === schedule.frequency &&
  (scheduleDetails.recurringDetails?.endDate ?? undefined) === schedule.endDate;

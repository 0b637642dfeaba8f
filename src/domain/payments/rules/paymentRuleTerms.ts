import { type Day, toHongKongDay } from '#/components/dates/hongKongTime';
import { PaymentRuleFrequency, type PaymentScheduleInput } from '#/core/graphql/schema.generated';
import { type RecurringEndCondition, RecurringEndOptions } from '../transfers/RecurringEndOptions';
import type { Schedule } from '../transfers/schedule/schedule';
import type { PaymentRuleFragment } from './paymentRules.generated';

/**
 * What can be changed. The date is that of the next payment; `firstDate` tells a rule for the 30th, which pays on
 * 28 February, from one for the last day of each month.
 */
export type RuleTerms = Schedule & { amount: number; firstDate?: Day };

export const hasSameDays = (a: Schedule, b: Schedule) =>
  a.dateToTransfer === b.dateToTransfer && a.frequency === b.frequency;

export const areSameTerms = (a: RuleTerms, b: RuleTerms) =>
  a.amount === b.amount &&
  hasSameDays(a, b) &&
  a.recurringEndCondition?.date === b.recurringEndCondition?.date &&
  a.recurringEndCondition?.count === b.recurringEndCondition?.count;

export function toEndCondition(date?: string | null, count?: number | null): RecurringEndCondition {
  if (date) return { type: RecurringEndOptions.END_DATE, date };
  return count
    ? { type: RecurringEndOptions.NUMBER_OF_TRANSACTIONS, count }
    : { type: RecurringEndOptions.UNTIL_FURTHER_NOTICE };
}

export const getPaymentRuleTerms = ({ frequency, ...rule }: PaymentRuleFragment): RuleTerms => ({
  amount: rule.amount,
  dateToTransfer: rule.nextTransactionDate ?? undefined,
  firstDate: rule.startDate,
  frequency: frequency && frequency !== PaymentRuleFrequency.Adhoc ? frequency : undefined,
  recurringEndCondition: frequency ? toEndCondition(rule.endDate, rule.remainingTransactions) : undefined,
});

export const toPaymentSchedule = ({
  dateToTransfer,
  frequency,
  recurringEndCondition,
}: Schedule): PaymentScheduleInput => ({
  startDate: dateToTransfer ?? toHongKongDay(),
  frequency,
  endDate: recurringEndCondition?.date,
  numberOfTransactions: recurringEndCondition?.count,
});

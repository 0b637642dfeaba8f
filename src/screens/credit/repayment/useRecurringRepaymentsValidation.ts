/*
 * Tells whether a repayment rule repeats one that already exists. Dates are compared as Hong Kong
 * days and only for a specific start date; amounts count only for a custom amount.
 */
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { AmountType, StartDateType } from '#/core/graphql/schema.generated';
import type { RepaymentOrder } from './repaymentOrder';

type Rule = RepaymentOrder & { id: string; nextRunDate?: string | null };

/** A rule that has begun counts from its next run. */
export const hasSameTerms = (rule: Omit<Rule, 'id'>, candidate: RepaymentOrder) =>
  (['fromAccount', 'toAccount', 'amountType', 'frequency', 'startDateType'] as const).every(
    (field) => rule[field] === candidate[field],
  ) &&
  (candidate.startDateType !== StartDateType.SpecificDate ||
    toHongKongDay(rule.nextRunDate ?? rule.startDate) === toHongKongDay(candidate.startDate)) &&
  (candidate.amountType !== AmountType.CustomAmount || rule.amount === candidate.amount);

export function useRecurringRepaymentsValidation(
  rules: readonly Rule[] | undefined,
  candidate: (RepaymentOrder & { id?: string }) | undefined,
  isEnabled: boolean,
) {
  // Leaving out the rule with the candidate's own id keeps an edited rule from matching itself.
  // Missing rules or a missing candidate give false, not undefined.
  return {
    isDuplicated: Boolean(
      isEnabled && candidate && rules?.some((rule) => rule.id !== candidate.id && hasSameTerms(rule, candidate)),
    ),
  };
}

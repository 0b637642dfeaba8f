import { toHongKongDay } from '#/components/dates/hongKongTime';
import { AmountType, StartDateType } from '#/core/graphql/schema.generated';
import type { RepaymentOrder } from './repaymentOrder';

type Terms = RepaymentOrder & { id?: string };

export const hasSameTerms = (rule: RepaymentOrder, candidate: RepaymentOrder) =>
  (['fromAccount', 'toAccount', 'amountType', 'frequency', 'startDateType'] as const).every(
    (field) => rule[field] === candidate[field],
  ) &&
  (candidate.startDateType !== StartDateType.SpecificDate ||
    toHongKongDay(rule.startDate) === toHongKongDay(candidate.startDate)) &&
  (candidate.amountType !== AmountType.CustomAmount || rule.amount === candidate.amount);

export function useRecurringRepaymentsValidation(
  rules: readonly Terms[] | undefined,
  candidate: Terms | undefined,
  isEnabled: boolean,
) {
  return {
    isDuplicated: Boolean(
      isEnabled && candidate && rules?.some((rule) => rule.id !== candidate.id && hasSameTerms(rule, candidate)),
    ),
  };
}

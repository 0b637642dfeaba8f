import { RecurringRepaymentFrequency, type RecurringRepaymentInput } from '#/core/graphql/schema.generated';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import { getAmountType, getStartDateType, isInstantPayment } from '#/domain/credit/repayment/conditions';
import {
  type AmountCondition,
  RecurringRepaymentOptions,
  type WhenCondition,
} from '#/domain/credit/repayment/RecurringRepaymentOptions';

export type RepaymentOrder = Omit<RecurringRepaymentInput, 'requestId'>;

/** A repayment as the customer has put it together. */
export type RepaymentDraft = {
  amountCondition: AmountCondition;
  whenCondition: WhenCondition;
  fromAccount: DepositAccount;
  toAccount: { id: string };
  frequency: RecurringRepaymentFrequency;
};

/** Nothing while a choice is missing, or a typed amount is 0. */
export function toCompleteDraft({
  amountCondition,
  whenCondition,
  fromAccount,
  toAccount,
  frequency,
}: Partial<RepaymentDraft>): RepaymentDraft | undefined {
  if (!amountCondition || !whenCondition || !fromAccount || !toAccount || !frequency) return undefined;
  if (amountCondition.type === RecurringRepaymentOptions.A_SPECIFIC_AMOUNT && amountCondition.count === 0)
    return undefined;
  return { amountCondition, whenCondition, fromAccount, toAccount, frequency };
}

export const isPaidAtOnce = ({ whenCondition, frequency }: Pick<RepaymentDraft, 'whenCondition' | 'frequency'>) =>
  isInstantPayment(whenCondition) && frequency === RecurringRepaymentFrequency.Once;

/** The bank takes what is left of the statement, and no more, now or on the day of a rule. */
export const asOrdered = (amountCondition: AmountCondition): AmountCondition =>
  amountCondition.type === RecurringRepaymentOptions.CURRENT_AMOUNT_DUE
    ? { ...amountCondition, type: RecurringRepaymentOptions.STATEMENT_BALANCE }
    : amountCondition;

export const getRecurringRepaymentMutationInput = (draft: RepaymentDraft): RepaymentOrder => ({
  amountType: getAmountType(asOrdered(draft.amountCondition)),
  fromAccount: draft.fromAccount.id,
  toAccount: draft.toAccount.id,
  amount: draft.amountCondition.count,
  frequency: draft.frequency,
  startDate: draft.whenCondition.date,
  startDateType: getStartDateType(draft.whenCondition),
});

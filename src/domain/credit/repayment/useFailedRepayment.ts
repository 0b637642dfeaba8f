import { RepaymentFailure } from '#/core/graphql/schema.generated';
import { useCreditAccount } from '../account/useCreditAccount';
import { useRecurringRepaymentsQuery } from './repayment.generated';

export const FailedPaymentStates = {
  FAILED_CASA_ADD_MONEY: 'FAILED_CASA_ADD_MONEY',
  FAILED_CREDIT_EXCEED_LIMIT: 'FAILED_CREDIT_EXCEED_LIMIT',
  FAILED_CREDIT_OTHER: 'FAILED_CREDIT_OTHER',
} as const;
export type FailedPaymentStates = keyof typeof FailedPaymentStates;

const STATES: Record<RepaymentFailure, FailedPaymentStates> = {
  [RepaymentFailure.InsufficientFunds]: FailedPaymentStates.FAILED_CASA_ADD_MONEY,
  [RepaymentFailure.ExceedsLimit]: FailedPaymentStates.FAILED_CREDIT_EXCEED_LIMIT,
  [RepaymentFailure.Other]: FailedPaymentStates.FAILED_CREDIT_OTHER,
};

export type FailedRepayment = { status: FailedPaymentStates; amount: number; fromAccountId: string; at: string };

/** The latest repayment, if it failed and what it was to repay is still owed. */
export function useFailedRepayment(): { failure?: FailedRepayment; isLoading: boolean } {
  const { creditAccount, ...account } = useCreditAccount();
  const isOwing = Boolean(creditAccount?.balances.outstandingBalance.amount);
  const { data, loading } = useRecurringRepaymentsQuery({ skip: !isOwing });
  const isLoading = account.isLoading || loading;
  const rules = data?.recurringRepayments ?? [];
  const [latest] = rules
    .flatMap(({ lastRun, fromAccount }) => (lastRun ? [{ ...lastRun, fromAccountId: fromAccount }] : []))
    .sort((a, b) => b.at.localeCompare(a.at));
  if (!isOwing || !latest?.failure || latest.isSettled) return { isLoading };
  const { failure, amount, fromAccountId, at } = latest;
  return { failure: { status: STATES[failure], amount, fromAccountId, at }, isLoading };
}

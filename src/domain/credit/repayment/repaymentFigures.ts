import type { AmountOption } from './RecurringRepaymentOptions';
import type { RepaidCreditAccountFragment } from './repayment.generated';
import { getRepaymentsMade } from './useCreditRepaymentDetails';

/** What is left to pay of each figure. Arrears are never less than due. */
export function getRepaymentFigures({ balances }: RepaidCreditAccountFragment) {
  const pastDue = balances.pastDueBalance.amount;
  return {
    minimumPayment: Math.max(balances.remainingMinimumAmountDue.amount, pastDue),
    statementBalance: Math.max(balances.remainingStatementBalance.amount, pastDue),
    outstandingBalance: balances.outstandingBalance.amount,
  };
}

export type RepaymentFigures = ReturnType<typeof getRepaymentFigures>;

export const getStatementBalance = (account: RepaidCreditAccountFragment) =>
  getRepaymentFigures(account).statementBalance;

/** Nothing for an amount that the customer types. */
export function getFigure(option: AmountOption, figures: RepaymentFigures): number | undefined {
  return {
    MINIMUM_PAYMENT: figures.minimumPayment,
    STATEMENT_BALANCE: figures.statementBalance,
    CURRENT_AMOUNT_DUE: figures.statementBalance,
    OUTSTANDING_BALANCE: figures.outstandingBalance,
    A_SPECIFIC_AMOUNT: undefined,
  }[option];
}

/**
 * The ways to repay now, the one that avoids interest first. A figure of nothing is no choice, nor is the minimum of a
 * small statement, which is all of it.
 */
export function getPayOptions(account: RepaidCreditAccountFragment): AmountOption[] {
  const figures = getRepaymentFigures(account);
  const statement = getRepaymentsMade(account) > 0 ? 'CURRENT_AMOUNT_DUE' : 'STATEMENT_BALANCE';
  const minimum = figures.minimumPayment < figures.statementBalance ? (['MINIMUM_PAYMENT'] as const) : [];
  const options: AmountOption[] = [statement, ...minimum, 'OUTSTANDING_BALANCE'];
  return [...options.filter((option) => getFigure(option, figures)), 'A_SPECIFIC_AMOUNT'];
}

/*
 * Flattens a credit account, its current statement and the list of statements into one summary of
 * amounts, dates and an id.
 */
import type {
  CreditAccountStatementFragment,
  RepaidCreditAccountFragment,
} from '#/domain/credit/repayment/repayment.generated';
import { getRepaymentsMade } from '#/domain/credit/repayment/useCreditRepaymentDetails';
import type { StatementFragment } from '../statements.generated';

type Sources = {
  creditAccount: RepaidCreditAccountFragment;
  creditAccountStatement: CreditAccountStatementFragment;
  statements: readonly StatementFragment[];
};

/**
 * Date.UTC counts months from 0, so May 2024 goes in as 4. A missing day counts as the 1st.
 */
const timeOf = ({ year, month, day }: StatementFragment) => Date.UTC(year, month - 1, day ?? 1);

/**
 * The id is that of the latest statement by date, or undefined for an empty list. The list is
 * copied first because sort works in place and the source is readonly.
 */
export function mapCreditStatement({ creditAccount, creditAccountStatement: statement, statements }: Sources) {
  return {
    currentAmountDue: creditAccount.balances.remainingStatementBalance.amount,
    statementBalance: statement.currentStatementBalance,
    creditPaymentsMade: getRepaymentsMade(creditAccount),
    repaidBySplitBalance: creditAccount.balances.repaidBySplitBalance.amount,
    minimumAmountDue: statement.minimumAmountDue,
    currentStatementCutOffDate: statement.cutOffDate,
    currentStatementDueDate: statement.paymentDueDate,
    nextStatementDate: statement.nextStatementCutOffDate,
    currentStatementId: [...statements].sort((a, b) => timeOf(b) - timeOf(a))[0]?.id,
  };
}

export type CreditStatementSummary = ReturnType<typeof mapCreditStatement>;

import { LoanStatusV2 } from '#/core/graphql/schema.generated';
import type { AppliedLoanFragment } from '#/domain/loans/application/application.generated';
import { LoanOnCardErrorCodes, refusalReasonOf } from '../errors/loanErrorCodes';

export type LoanEnding =
  | { status: 'SUCCESS'; loan: AppliedLoanFragment }
  | { status: 'DECLINE'; errorCode?: string }
  | { status: 'DOCUMENTS_NEEDED'; loanId: string }
  | { status: 'LOAN_PENDING' | 'PENDING_TRANSACTION_SETTLED' | 'UNKNOWN_ERROR' };

export function endingOfLoan(loan: AppliedLoanFragment | undefined): LoanEnding {
  if (loan?.statusV2 === LoanStatusV2.Active) return { status: 'SUCCESS', loan };
  if (loan?.statusV2 === LoanStatusV2.Rejected) return { status: 'DECLINE' };
  if (loan?.statusV2 === LoanStatusV2.Verify) return { status: 'DOCUMENTS_NEEDED', loanId: loan.id };
  const isUnsettled = loan?.statusV2 === LoanStatusV2.PendingTransactionSettled;
  return { status: isUnsettled ? 'PENDING_TRANSACTION_SETTLED' : 'LOAN_PENDING' };
}

/** Nothing for a refusal that leaves the customer on the confirmation. */
export function endingOfRefusal(errorCode: string): LoanEnding | undefined {
  if (errorCode === LoanOnCardErrorCodes.DPD21) return { status: 'DECLINE', errorCode };
  return refusalReasonOf(errorCode) ? undefined : { status: 'UNKNOWN_ERROR' };
}

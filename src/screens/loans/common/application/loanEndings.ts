/*
 * Translates a loan or a refusal into the ending that the customer is shown. A loan is judged by
 * its status, a refusal by its obstacles first and its error code after that.
 */
import type { AppError } from '#/core/errors/AppError';
import { LoanStatusV2 } from '#/core/graphql/schema.generated';
import type { AppliedLoanFragment } from '#/domain/loans/application/application.generated';
import { reasonsOf } from '#/domain/loans/obstacles/useBorrowingObstacle';
import { refusalReasonOf } from '../errors/loanErrorCodes';

/**
 * A union told apart by status, so the loan, the reasons and the loan id are available just where
 * they exist.
 */
export type LoanEnding =
  | { status: 'SUCCESS'; loan: AppliedLoanFragment }
  | { status: 'DECLINE' }
  /** The bank lends this customer nothing now. */
  | { status: 'OBSTACLE'; reasons: readonly string[] }
  | { status: 'DOCUMENTS_NEEDED'; loanId: string }
  | { status: 'LOAN_PENDING' | 'PENDING_TRANSACTION_SETTLED' | 'UNKNOWN_ERROR' };

export function endingOfLoan(loan: AppliedLoanFragment | undefined): LoanEnding {
  if (loan?.statusV2 === LoanStatusV2.Active) return { status: 'SUCCESS', loan };
  if (loan?.statusV2 === LoanStatusV2.Rejected) return { status: 'DECLINE' };
  if (loan?.statusV2 === LoanStatusV2.Verify) return { status: 'DOCUMENTS_NEEDED', loanId: loan.id };
  // Anything not recognised above ends as pending, a missing loan included, so a status added
  // later would look like a loan still on its way.
  const isUnsettled = loan?.statusV2 === LoanStatusV2.PendingTransactionSettled;
  return { status: isUnsettled ? 'PENDING_TRANSACTION_SETTLED' : 'LOAN_PENDING' };
}

/** Nothing for a refusal that leaves the customer on the confirmation. */
export function endingOfRefusal({
  errorCode,
  additionalData,
}: Pick<AppError, 'errorCode' | 'additionalData'>): LoanEnding | undefined {
  const reasons = reasonsOf(additionalData);
  // Obstacles take precedence, even if the error code has a reason of its own.
  if (reasons.length > 0) return { status: 'OBSTACLE', reasons };
  return refusalReasonOf(errorCode) ? undefined : { status: 'UNKNOWN_ERROR' };
}

/*
 * Submits a cash loan or top-up through the shared loan submission and reports the result to its
 * caller. A finished application and one still processing both go through the same step, which may
 * reserve the loan's name before passing the outcome on; a refusal goes straight to the caller
 * with its order.
 */
import type { AppError } from '#/core/errors/AppError';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import type { LoanType } from '#/domain/loans/loanTypes';
import { addNewUnavailableName } from '../steps/unavailableNames';
import { applyForLoan, type LoanOrder, type LoanOutcome } from './applyForLoan';
import { LoanApplicationStatus } from './mapCashLocApplicationResult';
import { useLoanSubmission } from './useLoanSubmission';

type Handlers = {
  /** Nothing when the bank has the application and says no more. */
  onOutcome(outcome: LoanOutcome | undefined): void;
  onRefused(error: AppError, order: LoanOrder): void;
};

/** Submits a cash loan or a top-up. The screen stands in a `SubmissionFrame`. */
export function useApplyForLoan(loanType: LoanType, { onOutcome, onRefused }: Handlers) {
  const hasOffers = useIsCustomerFeatureFlagEnabled('loan_offer_v2');

  function finish(outcome: LoanOutcome | undefined, { loanName }: LoanOrder) {
    // A missing outcome counts as not rejected, so its name is reserved. An outcome with a
    // loanOfferId counts as rejected whatever its status, so the name stays free for another try.
    const isRejected = outcome?.status === LoanApplicationStatus.REJECTED || outcome?.loanOfferId;
    if (!isRejected) addNewUnavailableName(loanName, loanType);
    onOutcome(outcome);
  }

  return useLoanSubmission(loanType, applyForLoan(loanType, hasOffers), {
    onDone: finish,
    onProcessing: finish,
    onRefused,
  });
}

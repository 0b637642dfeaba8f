/*
 * Decides where a press on the cash loan leads and hands that back as a function, so nothing
 * navigates until the press. The rejection codes are read before the eligibility flag, and the
 * hook joins this choice to the live check and the hub's entry labels.
 */
import { Routes } from '#/core/navigation/routes';
import {
  navigateToCashLocEligibilitySorryScreen,
  navigateToCashLocExistingApplicationErrorScreen,
  navigateToTooManyLoansScreen,
} from '#/domain/credit/navigation/borrowingNavigation';
import { navigateToCashLoc } from '#/domain/credit/navigation/navigateToCashLoc';
import { LoanEligibilityRejectionCode } from '#/domain/loans/application/eligibilityCodes';
import { useLoanProductsEligibilityCheck } from '#/domain/loans/useLoanProductsEligibilityCheck';

type Options = {
  loanEligibility: boolean;
  rejectionCodes: readonly string[];
  entryPage?: string;
  entryButton?: string;
};

export function getCashLocNavigationFunction({ loanEligibility, rejectionCodes, ...entry }: Options): () => void {
  // Comes first, so it wins over a true flag, and over TOO_MANY_LOANS when both codes are present.
  if (rejectionCodes.includes(LoanEligibilityRejectionCode.PENDING_CASH_LOAN_UNDER_REVIEW)) {
    return navigateToCashLocExistingApplicationErrorScreen;
  }
  if (rejectionCodes.includes(LoanEligibilityRejectionCode.TOO_MANY_LOANS)) return navigateToTooManyLoansScreen;
  if (!loanEligibility) return () => navigateToCashLocEligibilitySorryScreen(rejectionCodes);
  // With the named fields taken out, `entry` holds entryPage and entryButton.
  return () => navigateToCashLoc({ popToScreen: Routes.LoanHubHome, ...entry });
}

/** Without the bank's answer the flow opens, and makes the check itself. */
export function useOpenCashLoan(entryButton: string) {
  const { cashLoan, isLoading, hasError } = useLoanProductsEligibilityCheck();
  return getCashLocNavigationFunction({
    loanEligibility: cashLoan.canApply || isLoading || hasError,
    rejectionCodes: cashLoan.rejectionCodes,
    entryPage: 'Borrowing hub',
    entryButton,
  });
}

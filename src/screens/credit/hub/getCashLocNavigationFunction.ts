import { Routes } from '#/core/navigation/routes';
import { LoanEligibilityRejectionCode } from '#/screens/loans/common/application/eligibilityCodes';
import { useLoanProductsEligibilityCheck } from '#/screens/loans/common/useLoanProductsEligibilityCheck';
import {
  navigateToCashLocEligibilitySorryScreen,
  navigateToCashLocExistingApplicationErrorScreen,
} from '../navigation/borrowingNavigation';
import { navigateToCashLoc } from '../navigation/navigateToCashLoc';

type Options = {
  loanEligibility: boolean;
  rejectionCodes: readonly string[];
  entryPage?: string;
  entryButton?: string;
};

export function getCashLocNavigationFunction({ loanEligibility, rejectionCodes, ...entry }: Options): () => void {
  if (rejectionCodes.includes(LoanEligibilityRejectionCode.PENDING_CASH_LOAN_UNDER_REVIEW)) {
    return navigateToCashLocExistingApplicationErrorScreen;
  }
  if (!loanEligibility) return navigateToCashLocEligibilitySorryScreen;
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

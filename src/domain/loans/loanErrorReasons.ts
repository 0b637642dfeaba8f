import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';

export const LatlErrorRejectionReason = {
  SECURED_DEBT_TIMEOUT: 'SECURED_DEBT_TIMEOUT',
  NOT_ENOUGH_MONEY_TO_BORROW: 'NOT_ENOUGH_MONEY_TO_BORROW',
  SOMETHING_WENT_WRONG: 'SOMETHING_WENT_WRONG',
} as const;
export type LatlErrorRejectionReason = (typeof LatlErrorRejectionReason)[keyof typeof LatlErrorRejectionReason];

export type LoanErrorReason =
  LatlErrorRejectionReason | 'CASH_LOAN_INELIGIBILE' | 'CASH_LOAN_EXISTING_APPLICATION' | 'TOO_MANY_LOANS';

/** The page takes the place of the flow. */
export const navigateToErrorScreen = (reason: LatlErrorRejectionReason, onDismiss: () => void) =>
  NavigationService.replace(Routes.LoanOnCardErrorScreen, { reason, onDismiss });

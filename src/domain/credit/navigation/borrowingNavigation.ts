import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { LoanProductType } from '../lendingTypes';

export const navigateToLocList = () => NavigationService.navigateWithParams(Routes.LoanOnCardListV2);

export const navigateToClosedBorrowings = () => NavigationService.navigateWithParams(Routes.LoanClosedBorrowings);

export const navigateToLoanApplication = (locId: string) =>
  NavigationService.navigateWithParams(Routes.LoanApplicationScreen, { locId });

export const navigateToLoanDocuments = (
  locId: string,
  loanProductType: LoanProductType = LoanProductType.LoanOnCardCashLoan,
) =>
  NavigationService.navigateWithParams(Routes.CreditDocumentsUploadInfoScreen, {
    applicationId: locId,
    loanProductType,
  });

export const navigateToCashLocExistingApplicationErrorScreen = () =>
  NavigationService.navigateWithParams(Routes.LoanOnCardErrorScreen, { reason: 'CASH_LOAN_EXISTING_APPLICATION' });

export const navigateToTooManyLoansScreen = () =>
  NavigationService.navigateWithParams(Routes.LoanOnCardErrorScreen, { reason: 'TOO_MANY_LOANS' });

export const navigateToCashLocEligibilitySorryScreen = (obstacles: readonly string[]) =>
  NavigationService.navigateWithParams(Routes.LoanOnCardErrorScreen, { reason: 'CASH_LOAN_INELIGIBILE', obstacles });

/*
 * Opens the right screen for a loan picked from a list. The product type chooses the route, and
 * personal loans are split further by account status and by the draft flag. Card loans go straight
 * to a route with their id, while pending personal loans are handed to the application helpers.
 */
import { LoanDetailsResponseTypeEnum } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { LoanAccountStatus, LoanProductType } from '#/domain/credit/lendingTypes';
import {
  navigateToBalconApplication,
  navigateToPersonalLoanApplicationDetails,
} from '../personal/common/personalLoanNavigation';
import type { LoanAccount } from './LoanAccount';

export function navigateToLoanDetails(loan: LoanAccount) {
  const { navigateWithParams } = NavigationService;
  const locId = loan.loanId;
  const Types = LoanDetailsResponseTypeEnum;

  switch (loan.productType) {
    case LoanProductType.LoanOnCardCashLoan:
      // Three products share the CashLoanDetails route, so loanType has to go along to tell them
      // apart. The card products below have a route of their own and pass the id alone.
      return navigateWithParams(Routes.CashLoanDetails, { locId, loanType: Types.Cash });
    case LoanProductType.LoanOnCardSplitStatement:
      return navigateWithParams(Routes.CashLoanDetails, { locId, loanType: Types.SplitStatement });
    case LoanProductType.LoanOnCardDebtReliefPlan:
      return navigateWithParams(Routes.CashLoanDetails, { locId, loanType: Types.DebtReliefPlan });
    case LoanProductType.LoanOnCardSplitPurchase:
      return navigateWithParams(Routes.SplitPurchaseDetails, { locId });
    case LoanProductType.LoanOnCardBalanceTransfer:
      return navigateWithParams(Routes.BalanceTransferDetails, { locId });
    case LoanProductType.LoanOnCardMerchantInstalment:
      return navigateWithParams(Routes.MerchantInstalmentDetails, { locId });
    case LoanProductType.PersonalLoanInstalmentLoan:
    case LoanProductType.PersonalLoanBalanceConsolidation:
    case LoanProductType.PersonalLoanDebtReliefPlan:
      // A personal loan that is still pending is shown as an application, not as an account. So a
      // pending loan with isDraft false and loanId 'A1' opens the application details for 'A1',
      // while a draft resumes the application without passing an id.
      if (loan.loanAccountStatus !== LoanAccountStatus.Pending) {
        return navigateWithParams(Routes.PersonalLoanDetailsScreen, { loanId: loan.loanId });
      }
      return loan.isDraft ? navigateToBalconApplication() : navigateToPersonalLoanApplicationDetails(loan.loanId);
  }
}

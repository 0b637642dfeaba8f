import './productNameTexts';
import type { TextKey } from '#/core/texts/defineTexts';
import { LoanProductType } from '#/domain/credit/lendingTypes';

const NAMES: Record<LoanProductType, TextKey> = {
  [LoanProductType.LoanOnCardCashLoan]: 'lending.loanAccountListItem.type.cash',
  [LoanProductType.LoanOnCardBalanceTransfer]: 'lending.loanAccountListItem.type.balanceTransfer',
  [LoanProductType.LoanOnCardSplitStatement]: 'lending.loanAccountListItem.type.splitStatement',
  [LoanProductType.LoanOnCardSplitPurchase]: 'lending.loanAccountListItem.type.splitPurchase',
  [LoanProductType.LoanOnCardMerchantInstalment]: 'lending.loanAccountListItem.type.merchantInstalment',
  [LoanProductType.LoanOnCardDebtReliefPlan]: 'lending.loanAccountListItem.type.debtReliefPlan',
  [LoanProductType.PersonalLoanBalanceConsolidation]: 'lending.loanAccountListItem.type.balanceConsolidation',
  [LoanProductType.PersonalLoanInstalmentLoan]: 'lending.loanAccountListItem.type.instalmentLoan',
  [LoanProductType.PersonalLoanDebtReliefPlan]: 'lending.loanAccountListItem.type.debtReliefPlan',
};

export const getLoanProductNameKey = (product: LoanProductType) => NAMES[product];

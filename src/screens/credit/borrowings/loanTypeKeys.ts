import './texts';
import type { TextKey } from '#/core/texts/defineTexts';
import { LoanAccountStatus, LoanProductType } from '#/screens/loans/personal/common/lendingTypes';
import type { LoanAccount } from './LoanAccount';

const TYPE_KEYS: Record<LoanProductType, TextKey> = {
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

const PENDING_KEYS: Partial<Record<LoanProductType, TextKey>> = {
  [LoanProductType.LoanOnCardBalanceTransfer]: 'lending.loanAccountListItem.pending.balanceTransfer',
  [LoanProductType.LoanOnCardSplitPurchase]: 'lending.loanAccountListItem.pending.splitPurchase',
  [LoanProductType.LoanOnCardSplitStatement]: 'lending.loanAccountListItem.pending.splitStatement',
  [LoanProductType.LoanOnCardMerchantInstalment]: 'lending.loanAccountListItem.pending.merchantInstalment',
};

export const getLoanTypeKey = ({ productType }: Pick<LoanAccount, 'productType'>) =>
  productType && TYPE_KEYS[productType];

export function getPendingDescriptionKey({ productType, loanAccountStatus }: LoanAccount): TextKey | undefined {
  if (loanAccountStatus !== LoanAccountStatus.Pending) return undefined;
  return (productType && PENDING_KEYS[productType]) ?? 'lending.loanAccountListItem.pending.cash';
}

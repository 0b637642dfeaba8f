/*
 * Picks the text keys for a loan's product name and for the line that describes a pending loan.
 * Both work from the product type, which may be undefined.
 */
import { getLoanProductNameKey } from '#/domain/loans/documents/getLoanProductNameKey';
import './texts';
import type { TextKey } from '#/core/texts/defineTexts';
import { LoanAccountStatus, LoanProductType } from '#/domain/credit/lendingTypes';
import type { LoanAccount } from './LoanAccount';

/**
 * Partial on purpose: products not listed get the cash text.
 */
const PENDING_KEYS: Partial<Record<LoanProductType, TextKey>> = {
  [LoanProductType.LoanOnCardBalanceTransfer]: 'lending.loanAccountListItem.pending.balanceTransfer',
  [LoanProductType.LoanOnCardSplitPurchase]: 'lending.loanAccountListItem.pending.splitPurchase',
  [LoanProductType.LoanOnCardSplitStatement]: 'lending.loanAccountListItem.pending.splitStatement',
  [LoanProductType.LoanOnCardMerchantInstalment]: 'lending.loanAccountListItem.pending.merchantInstalment',
};

/**
 * Gives undefined for an unknown product, so the caller has to supply another title.
 */
export const getLoanTypeKey = ({ productType }: Pick<LoanAccount, 'productType'>) =>
  productType && getLoanProductNameKey(productType);

export function getPendingDescriptionKey({ productType, loanAccountStatus }: LoanAccount): TextKey | undefined {
  if (loanAccountStatus !== LoanAccountStatus.Pending) return undefined;
  // An unknown product and one without an entry both end at the cash text.
  return (productType && PENDING_KEYS[productType]) ?? 'lending.loanAccountListItem.pending.cash';
}

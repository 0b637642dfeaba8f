import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { type BillMerchant, type EPSCOMerchantBill, getOnlyBillType } from '#/domain/bills/merchants/merchantTerms';
import { BalanceTransferSteps } from '../common/state/balanceTransferSteps';

/** The bill that a balance transfer pays. */
export type ChosenBill = {
  merchant: BillMerchant;
  payee?: BillPayeeFragment;
  bill?: EPSCOMerchantBill;
  billAccount: string;
};

/** A choice takes nothing over from the one before. Nothing for a saved bill whose merchant is gone. */
export function chooseBill(
  merchants: readonly BillMerchant[],
  merchant: BillMerchant | undefined,
  payee: BillPayeeFragment | undefined,
): { chosen: ChosenBill; next: BalanceTransferSteps } | undefined {
  if (payee) {
    const known = merchants.find(({ merchantNo }) => merchantNo === payee.merchantNo);
    const { bill, billAccount } = payee;
    const chosen = known && { merchant: known, payee, bill: bill ?? undefined, billAccount };
    return chosen && { chosen, next: BalanceTransferSteps.AMOUNT };
  }
  return (
    merchant && {
      chosen: { merchant, bill: getOnlyBillType(merchant), billAccount: '' },
      next: merchant.bills.length > 1 ? BalanceTransferSteps.CHOOSE_BILL : BalanceTransferSteps.AMOUNT,
    }
  );
}

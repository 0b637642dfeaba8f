import { printedMoney } from '../documents/printed.ts';
import { refusalBy } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import { requireStepUp } from '../identity/stepUp.ts';
import { checkPayeeLock } from '../payments/payees/payees.ts';
import { refusal } from '../payments/refusal.ts';
import type { BillOrder } from './billOrders.ts';
import { type BillAddress, FINANCIAL_CATEGORY, isSameBill, termsOf } from './merchants.ts';

declare module '../frame/domain.ts' {
  interface BankState {
    confirmedBills: (BillAddress & { customerId: string })[];
  }
}

/** A card or a client account can be anybody's, so a new number there counts as a payee who isn't registered. */
export const isRegisteredBill = (bank: Bank, order: BillOrder): boolean =>
  termsOf(order).merchant.categoryCode !== FINANCIAL_CATEGORY ||
  bank.state.confirmedBills.some((known) => known.customerId === order.customerId && isSameBill(known, order));

/** Above the limit for non-registered payees, the customer confirms the number, and has the full limit there from then on. */
export function checkOrConfirm(context: Context, order: BillOrder, check: () => void): void {
  const refused = refusalBy(check);
  if (!refused) return;
  if (refused.errorCode !== refusal('NonRegisteredLimitExceeded').errorCode) throw refused;

  const { customerId, merchantNo, billTypeCode, billAccount } = order;
  checkPayeeLock(context.bank, customerId);
  const money = printedMoney(order.amount, order.currency);
  const { en, zh } = termsOf(order).merchant.merchantName;
  const summary = { en: `Pay ${money} to ${en}, ${billAccount}`, zh: `向${zh}（${billAccount}）繳付 ${money}` };
  requireStepUp(context, { userAction: 'bill_payment', input: order, summary });
  context.bank.state.confirmedBills.push({ customerId, merchantNo, billTypeCode, billAccount });
}

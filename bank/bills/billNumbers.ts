import { printedMoney } from '../documents/printed.ts';
import { refusalBy } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { BillScheduleInput } from '../frame/schema.generated.ts';
import { requireStepUp } from '../identity/stepUp.ts';
import { isTakenName, rememberKnownName } from '../payments/payees/knownNames.ts';
import { checkPayeeLock, isPayeeLockOn } from '../payments/payees/payees.ts';
import { refusal } from '../payments/refusal.ts';
import { howOften } from '../payments/transfers/howOften.ts';
import type { BillOrder } from './billOrders.ts';
import { type BillAddress, FINANCIAL_CATEGORY, isSameBill, termsOf } from './merchants.ts';
import { savedBillsOf } from './savedBills.ts';

type OwnBill = BillAddress & { readonly customerId: string };

declare module '../frame/domain.ts' {
  interface BankState {
    confirmedBills: OwnBill[];
  }
}

/** A card or a client account can be anybody's, so a new number there counts as a payee who isn't registered. */
export const isRegisteredBill = (bank: Bank, bill: OwnBill): boolean =>
  termsOf(bill).merchant.categoryCode !== FINANCIAL_CATEGORY ||
  bank.state.confirmedBills.some((known) => known.customerId === bill.customerId && isSameBill(known, bill));

function remember(bank: Bank, { customerId, merchantNo, billTypeCode, billAccount }: OwnBill): void {
  bank.state.confirmedBills.push({ customerId, merchantNo, billTypeCode, billAccount });
}

type NamedBill = OwnBill & { readonly nickname: string };

const knownNameOf = ({ nickname, merchantNo, billTypeCode = '', billAccount }: Omit<NamedBill, 'customerId'>) => ({
  name: nickname,
  addressKey: `bill ${merchantNo} ${billTypeCode} ${billAccount}`,
});

/** For a saved bill that gets another name, or is deleted. */
export const rememberBillName = (bank: Bank, bill: NamedBill) =>
  rememberKnownName(bank, { ownerId: bill.customerId, ...knownNameOf(bill) });

/** A merchant’s own name stands for no bill: the list then shows the number. */
function namesAnotherBill(bank: Bank, bill: NamedBill): boolean {
  const { en, zh } = termsOf(bill).merchant.merchantName;
  const saved = savedBillsOf(bank, bill.customerId).map(knownNameOf);
  return ![en, zh].includes(bill.nickname) && isTakenName(bank, bill.customerId, knownNameOf(bill), saved);
}

/** What is saved is paid by its name later, so nobody puts another number there without the customer. */
export function confirmSavedBill(context: Context, bill: NamedBill, isSavedAlready = false): void {
  const { bank } = context;
  const isKnown = isSavedAlready || isRegisteredBill(bank, bill);
  if (isKnown && !namesAnotherBill(bank, bill)) return;
  const { en, zh } = termsOf(bill).merchant.merchantName;
  const { nickname, billAccount } = bill;
  const summary = {
    en: `Save ${en}, ${billAccount}, as “${nickname}”`,
    zh: `儲存${zh}（${billAccount}）為「${nickname}」`,
  };
  requireStepUp(context, { userAction: 'add_payee', input: bill, summary });
  // With new payees locked, the limit for whoever isn't registered goes on.
  if (!isKnown && !isPayeeLockOn(bank, bill.customerId)) remember(bank, bill);
}

/** Above the limit for non-registered payees, the customer confirms the number, and has the full limit there from then on. */
export function checkOrConfirm(
  context: Context,
  order: BillOrder,
  check: () => void,
  schedule?: BillScheduleInput | null,
): void {
  const refused = refusalBy(check);
  if (!refused) return;
  if (refused.errorCode !== refusal('NonRegisteredLimitExceeded').errorCode) throw refused;

  checkPayeeLock(context.bank, order.customerId);
  const money = printedMoney(order.amount, order.currency);
  const { en, zh } = termsOf(order).merchant.merchantName;
  const often = howOften(schedule);
  const summary = {
    en: `Pay ${money}${often.en} to ${en}, ${order.billAccount}`,
    zh: `${often.zh}向${zh}（${order.billAccount}）繳付 ${money}`,
  };
  requireStepUp(context, { userAction: 'bill_payment', input: [order, schedule], summary });
  remember(context.bank, order);
}

import { isKind, recordsOf } from '../activities/activities.ts';
import { quotable } from '../content/DomainContent.ts';
import { currentCustomer } from '../customer/customer.ts';
import { printedMoney } from '../documents/printed.ts';
import { refusalBy } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { BillScheduleInput } from '../frame/schema.generated.ts';
import { DAY, later } from '../frame/time.ts';
import { requireStepUp, tellOfDeed } from '../identity/stepUp.ts';
import { handOverName, isSharedName, isTakenName, type KnownName } from '../payments/payees/knownNames.ts';
import { checkPayeeLock, isPayeeLockOn, lockedPayeeFactors } from '../payments/payees/payees.ts';
import { refusal } from '../payments/refusal.ts';
import { tellOfPlan } from '../payments/transfers/tellOfPlan.ts';
import { whenPaid } from '../payments/transfers/whenPaid.ts';
import type { BillOrder } from './billOrders.ts';
import { type BillAddress, FINANCIAL_CATEGORY, isSameBill, termsOf } from './merchants.ts';
import { savedBillsOf } from './savedBills.ts';

type OwnBill = BillAddress & { readonly customerId: string };

declare module '../frame/domain.ts' {
  interface BankState {
    confirmedBills: OwnBill[];
  }
}

const isConfirmedBill = (bank: Bank, bill: OwnBill): boolean =>
  bank.state.confirmedBills.some((known) => known.customerId === bill.customerId && isSameBill(known, bill));

/** A card or a client account can be anybody's, so a new number there counts as a payee who isn't registered. */
export const isRegisteredBill = (bank: Bank, bill: OwnBill): boolean =>
  termsOf(bill).merchant.categoryCode !== FINANCIAL_CATEGORY || isConfirmedBill(bank, bill);

/** With new payees locked, the limit for whoever isn't registered goes on. */
function rememberUnlessLocked(bank: Bank, { customerId, merchantNo, billTypeCode, billAccount }: OwnBill): void {
  if (isPayeeLockOn(bank, customerId)) return;
  bank.state.confirmedBills.push({ customerId, merchantNo, billTypeCode, billAccount });
}

/** Whoever deletes a number vouches for it no more. What is planned for it is still paid within the full limit. */
export function unregisterBill(bank: Bank, bill: OwnBill): void {
  if (!isConfirmedBill(bank, bill)) return;
  const isMeant = (other: OwnBill) => other.customerId === bill.customerId && isSameBill(other, bill);
  for (const rule of bank.state.billRules) if (isMeant(rule.order)) rule.order = { ...rule.order, wasRegistered: true };
  bank.state.confirmedBills = bank.state.confirmedBills.filter((known) => !isMeant(known));
}

/** Ends what the customer confirms with a number that gets the full limit from then on. */
const AND_REGISTER = { en: ', and register this number', zh: '，並登記此號碼' };
const NOTHING_MORE = { en: '', zh: '' };

type NamedBill = OwnBill & { readonly nickname: string };

const knownNameOf = (name: string, { merchantNo, billTypeCode = '', billAccount }: BillAddress): KnownName => ({
  name,
  addressKey: `bill ${merchantNo} ${billTypeCode} ${billAccount}`,
});

/** What is planned is listed by its merchant, and what was paid stands so in the history. */
export function merchantNamesOf(bill: BillAddress): KnownName[] {
  const { en, zh } = termsOf(bill).merchant.merchantName;
  return [en, zh].map((name) => knownNameOf(name, bill));
}

export function* listedBills(bank: Bank, customerId: string): Iterable<KnownName> {
  for (const saved of savedBillsOf(bank, customerId)) yield knownNameOf(saved.nickname, saved);
  for (const { order } of bank.state.billRules) if (order.customerId === customerId) yield* merchantNamesOf(order);
}

/** A merchant’s own name stands for no bill: the list then shows the number. */
function namesAnotherBill(bank: Bank, bill: NamedBill): boolean {
  const { en, zh } = termsOf(bill).merchant.merchantName;
  return ![en, zh].includes(bill.nickname) && isTakenName(bank, bill.customerId, knownNameOf(bill.nickname, bill));
}

/** What is saved is paid by its name later, so nobody puts another number there without the customer. */
export function confirmSavedBill(context: Context, bill: NamedBill, isSavedAlready = false): void {
  const { bank } = context;
  const isKnown = isSavedAlready || isRegisteredBill(bank, bill);
  const replaces = namesAnotherBill(bank, bill);
  const isFree = isKnown && !replaces;
  if (isFree && !isSharedName(bank, bill.customerId, knownNameOf(bill.nickname, bill))) return;
  const { en, zh } = termsOf(bill).merchant.merchantName;
  const [nickname, { billAccount }] = [quotable(bill.nickname), bill];
  const more = isKnown || isPayeeLockOn(bank, bill.customerId) ? NOTHING_MORE : AND_REGISTER;
  const summary = {
    en: `Save ${en}, ${billAccount}, as “${nickname}”${more.en}`,
    zh: `儲存${zh}（${billAccount}）為「${nickname}」${more.zh}`,
  };
  if (isFree) {
    // By its merchant’s name, it can stand where the customer’s own stood.
    tellOfDeed(bank, currentCustomer(context), summary);
    return;
  }
  const allowedAuthFactors = lockedPayeeFactors(bank, bill.customerId);
  requireStepUp(context, { userAction: 'add_payee', input: bill, summary }, { allowedAuthFactors });
  if (replaces) handOverName(bank, bill.customerId, knownNameOf(bill.nickname, bill));
  if (!isKnown) rememberUnlessLocked(bank, bill);
}

/** Bills are listed by their merchant, so another card there would pass for the one that the customer pays. */
function passesForAnother(bank: Bank, order: BillOrder): boolean {
  if (isRegisteredBill(bank, order)) return false;
  const { savedBills, confirmedBills, billRules, billPayments } = bank.state;
  const known = [...savedBills, ...confirmedBills, ...[...billRules, ...billPayments].map((each) => each.order)].filter(
    ({ customerId, merchantNo }) => customerId === order.customerId && merchantNo === order.merchantNo,
  );
  if (known.some((bill) => isSameBill(bill, order))) return false;
  const { merchantName } = termsOf(order).merchant;
  return known.length > 0 || isTakenName(bank, order.customerId, knownNameOf(merchantName.en, order));
}

/** Confirmed, or an ordinary one that was paid a day ago: whoever holds the phone could pay a little there first. */
const isKnownBill = (bank: Bank, order: BillOrder): boolean =>
  isConfirmedBill(bank, order) ||
  (isRegisteredBill(bank, order) &&
    recordsOf(bank, order.customerId, { until: later(bank.clock.now(), -DAY) })
      .filter(isKind('ActivityBillPaymentTransaction'))
      .some((paid) => paid.status === 'COMPLETED' && isSameBill(paid, order)));

interface Paying {
  readonly schedule?: BillScheduleInput | null;
  /** It only changes what is planned, and pays no more than that, and no sooner. */
  readonly isExpected?: boolean;
  /** For which the bank lends the money, on these terms. */
  readonly loan?: object;
}

/**
 * The customer confirms a new number beside one that they know, or above the limit for non-registered payees. Only the
 * latter gives a saved number the full limit from then on: who has agreed to a small bill has not agreed to a large one.
 * One that isn't saved gets it for this order alone, since no list shows it and nobody could take it back. Whatever is
 * borrowed for a bill they confirm as any other loan. Gives the order as it was confirmed.
 */
export function checkOrConfirm(
  context: Context,
  order: BillOrder,
  check: () => void,
  { schedule, isExpected = false, loan }: Paying = {},
): BillOrder {
  const { bank } = context;
  const refused = refusalBy(check);
  if (refused && refused.errorCode !== refusal('NonRegisteredLimitExceeded').errorCode) throw refused;
  if (refused) checkPayeeLock(bank, order.customerId);
  const money = printedMoney(order.amount, order.currency);
  const { en, zh } = termsOf(order).merchant.merchantName;
  const when = whenPaid(schedule);
  const isSaved = savedBillsOf(bank, order.customerId).some((saved) => isSameBill(saved, order));
  const more = refused && isSaved ? AND_REGISTER : NOTHING_MORE;
  const summary = loan
    ? {
        en: `Take out a loan of ${money} to pay ${en}, ${order.billAccount}${more.en}`,
        zh: `申請 ${money} 貸款，用於向${zh}（${order.billAccount}）繳費${more.zh}`,
      }
    : {
        en: `Pay ${money}${when.en} to ${en}, ${order.billAccount}${more.en}`,
        zh: `${when.zh}向${zh}（${order.billAccount}）繳付 ${money}${more.zh}`,
      };
  const isTaken = passesForAnother(bank, order);
  if (!refused && !loan && !isTaken) {
    tellOfPlan(context, { schedule, isExpected: isExpected || isKnownBill(bank, order), summary });
    return order;
  }
  const allowedAuthFactors = isTaken ? lockedPayeeFactors(bank, order.customerId) : undefined;
  requireStepUp(
    context,
    { userAction: 'bill_payment', input: [order, schedule, loan], summary },
    { allowedAuthFactors },
  );
  if (!refused) return order;
  if (isSaved) rememberUnlessLocked(bank, order);
  return { ...order, wasRegistered: true };
}

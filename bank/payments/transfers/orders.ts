import { Decimal } from 'decimal.js';
import { AccountStatus, findMainAccount, isDepositAccount, ownOpenAccount } from '../../accounts/accounts.ts';
import { canAfford, sum } from '../../activities/ledger.ts';
import { findCreditAccount, fpsFeeOf, maySpend, roomOn } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';
import { toHkd } from '../../fx/rates.ts';
import { payableSharedAccounts } from '../../sharedAccounts/money.ts';
import { toBillNumber } from '../billNumber.ts';
import { checkLimits, checkLimitsOn, type LimitUse, localTransferCategories } from '../limits/limits.ts';
import { hasLink } from '../messages.ts';
import { canReceive, findBank, PAYMENT_CURRENCIES, type PaymentCurrency } from '../payees/banks.ts';
import { isOwnAccount, type Recipient } from '../payees/directory.ts';
import type { Identifier } from '../payees/identifiers.ts';
import { isWalletCompany } from '../payees/outsiders.ts';
import { isRegisteredPayee } from '../payees/payees.ts';
import { refusal } from '../refusal.ts';
import { checkSameNameOutward, isOwnName } from '../sameName/sameNameLimit.ts';
import { checkRail, type Route, rtgsFeeOf } from './rails.ts';

/** A payment from a customer's account to somebody else, as plain JSON. */
export interface Order {
  readonly customerId: string;
  /** A main account, a goal or the credit account. */
  readonly fromAccountId: string;
  readonly identifier: Identifier;
  readonly recipient: Recipient;
  /** The payer has chosen the payee's default bank, which may be another by a later day. */
  readonly isAtDefaultBank?: boolean;
  readonly amount: string;
  readonly currency: PaymentCurrency;
  readonly description?: string;
  readonly billNumber?: string;
  readonly merchantReference?: string;
  readonly laisee?: { coverId: string };
  /** The payee has asked for it, and the description is theirs. */
  readonly isRequested?: boolean;
  /** Set up for a registered payee who has been deleted since, or confirmed as if for one. */
  readonly wasRegistered?: boolean;
}

type Payer = Pick<Order, 'customerId' | 'fromAccountId' | 'currency'>;

const MAX_DESCRIPTION_LENGTH = 140;
const MAX_REFERENCE_LENGTH = 35;
const KNOWN_BILL_NUMBER = /^\d{6,20}$/;

export function routeOf({ recipient, currency, identifier }: Order): Route {
  if (recipient.customerId) return 'internal';
  if (recipient.merchant?.type === 'UNIONPAY') return 'unionPay';
  if (currency === 'USD') return 'rtgs';
  return identifier.account ? 'fpsAccount' : 'fpsProxy';
}

export function payingCreditAccount(bank: Bank, { customerId, fromAccountId }: Payer) {
  const account = findCreditAccount(bank, customerId);
  return account?.id === fromAccountId ? account : undefined;
}

export function feeOf(bank: Bank, order: Order): Decimal {
  const amount = new Decimal(order.amount);
  const credit = payingCreditAccount(bank, order);
  if (credit) return fpsFeeOf(bank, credit, amount);
  return routeOf(order) === 'rtgs' ? rtgsFeeOf(amount) : new Decimal(0);
}

/** By which a merchant tells whose bill or wallet is paid. Nobody else reads them. */
export const referencesOf = ({ billNumber, merchantReference }: Order): string =>
  [billNumber, merchantReference].filter(Boolean).join(' · ');

/** Whose wallet or bill a company is paid for. */
export const billOf = (order: Order) => order.recipient.merchant && referencesOf(order);

/** Whose wallet is topped up, the payer says with each payment. So whoever has registered the company vouches for none. */
export const isVouchedFor = (bank: Bank, { customerId, identifier, recipient }: Order) =>
  !isWalletCompany(recipient) && isRegisteredPayee(bank, customerId, identifier);

export const hasFullLimit = (bank: Bank, order: Order): boolean => order.wasRegistered || isVouchedFor(bank, order);

export const limitUseOf = (bank: Bank, order: Order): Omit<LimitUse, 'id'> => ({
  customerId: order.customerId,
  categories: localTransferCategories(hasFullLimit(bank, order)),
  amountInHkd: toHkd(order.amount, order.currency).toFixed(),
  isToOwnName: !order.recipient.customerId && isOwnName(bank, order.customerId, order.recipient.name),
});

export function checkSource(bank: Bank, order: Payer) {
  const credit = payingCreditAccount(bank, order);
  if (credit) {
    if (order.currency !== 'HKD' || !maySpend(credit)) throw refusal('CreditNotAllowed');
    return;
  }
  const account = ownOpenAccount(bank, order.customerId, order.fromAccountId);
  if (!isDepositAccount(account) || !account.currencies.includes(order.currency)) throw refusal('Invalid');
}

/** What the payee can get. US dollars reach another bank by account number alone. */
export function currenciesFor(bank: Bank, recipient: Recipient, identifier: Identifier): PaymentCurrency[] {
  if (recipient.sharedAccountId) return ['HKD'];
  const main = recipient.customerId ? findMainAccount(bank, recipient.customerId) : undefined;
  const otherBank = findBank(recipient.bankCode);
  return PAYMENT_CURRENCIES.filter((currency) =>
    recipient.customerId
      ? main?.currencies.includes(currency)
      : otherBank && canReceive(otherBank, currency) && (currency !== 'USD' || identifier.account),
  );
}

/** A payee may close their account while a payment to them is planned or on its way. */
export function isStillThere(bank: Bank, { customerId, sharedAccountId }: Recipient): boolean {
  if (sharedAccountId) return payableSharedAccounts(bank).some(({ account }) => account.id === sharedAccountId);
  return customerId === null || findMainAccount(bank, customerId)?.status === AccountStatus.Open;
}

function checkRecipient(bank: Bank, { customerId, recipient, identifier, currency, billNumber }: Order) {
  if (isOwnAccount(customerId, recipient)) throw refusal('OwnAccount');
  if (!isStillThere(bank, recipient)) throw refusal('PayeeNotFound');
  if (!currenciesFor(bank, recipient, identifier).includes(currency)) throw refusal('CurrencyNotAccepted');
  if (recipient.merchant?.validatesBillNumbers && !KNOWN_BILL_NUMBER.test(toBillNumber(billNumber ?? ''))) {
    throw refusal('InvalidBillNumber');
  }
}

/** What must hold whichever day the payment is made on. */
function checkOrder(bank: Bank, order: Order): void {
  const amount = new Decimal(order.amount);
  const isWellFormed =
    amount.gt(0) &&
    amount.decimalPlaces() <= 2 &&
    (order.description?.length ?? 0) <= MAX_DESCRIPTION_LENGTH &&
    !hasLink(order.description) &&
    [order.billNumber, order.merchantReference].every((text) => (text?.length ?? 0) <= MAX_REFERENCE_LENGTH);
  if (!isWellFormed) throw refusal('Invalid');
  checkSource(bank, order);
  checkRecipient(bank, order);
}

export function checkLaterPayment(bank: Bank, order: Order, day: string): void {
  checkOrder(bank, order);
  const use = limitUseOf(bank, order);
  checkLimitsOn(bank, day, use);
  checkSameNameOutward(bank, use, day);
}

/** Whether the account that pays could pay it now, with its fee, after it has paid `others` and `spent`. */
export function isCovered(bank: Bank, order: Order, others: readonly Order[] = [], spent: Decimal.Value = 0): boolean {
  const paidAlike = others.filter(
    ({ fromAccountId, currency }) => fromAccountId === order.fromAccountId && currency === order.currency,
  );
  const total = sum([...paidAlike, order].map((each) => feeOf(bank, each).plus(each.amount))).plus(spent);
  const credit = payingCreditAccount(bank, order);
  return credit ? roomOn(bank, credit).gte(total) : canAfford(bank, order.fromAccountId, order.currency, total);
}

/** Everything that must hold for the payment to be made at this moment. */
export function checkPayment(bank: Bank, order: Order): void {
  checkOrder(bank, order);
  checkRail(bank, order.customerId, routeOf(order));

  if (!isCovered(bank, order)) throw refusal('InsufficientBalance');
  const use = limitUseOf(bank, order);
  checkLimits(bank, use);
  checkSameNameOutward(bank, use);
}

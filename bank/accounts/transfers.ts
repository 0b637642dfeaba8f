import type { Decimal } from 'decimal.js';
import { type Activity, book, type Description } from '../activities/activities.ts';
import { BankAccounts } from '../activities/ledger.ts';
import { fullNameOf } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Currency } from '../fx/rates.ts';
import { type Account, mainAccountOf } from './accounts.ts';

interface Payment {
  amount: Decimal.Value;
  currency?: Currency;
  /** Who is at the other bank; the customer when left out. */
  name?: string;
  category?: string;
  /** The other side's, as in "+852 55500201". */
  phone?: string;
}

export const ownTransfer = (customerId: string, errorCodes: string[] = [], savingRuleId?: string): Description => ({
  __typename: 'ActivityInternalTransferTransaction',
  customerId,
  category: 'OwnAccountTransfer',
  movement: 'OWN_ACCOUNT_TRANSFER',
  errorCodes,
  savingRuleId,
});

function payment(bank: Bank, { customerId }: Account, details: Payment, movement: 'CREDIT' | 'DEBIT'): Description {
  return {
    __typename: 'ActivityFpsPaymentTransaction',
    customerId,
    movement,
    category: details.category ?? 'PeerTransfer',
    counterPartyName: details.name ?? fullNameOf(bank, customerId),
    counterPartyIdentifier: details.phone ? { identifierType: 'PHONE', identifierValue: details.phone } : undefined,
  };
}

export function receiveFromOtherBank(bank: Bank, account: Account, details: Payment): Activity {
  const { amount, currency: unit = 'HKD' } = details;
  const transfer = { from: BankAccounts.otherBanks, to: account.id, unit, amount };
  return book(bank, transfer, payment(bank, account, details, 'CREDIT'));
}

export function payToOtherBank(bank: Bank, account: Account, details: Payment): void {
  const { amount, currency: unit = 'HKD' } = details;
  const transfer = { from: account.id, to: BankAccounts.otherBanks, unit, amount };
  book(bank, transfer, payment(bank, account, details, 'DEBIT'));
}

export function moveBetweenOwn(bank: Bank, from: Account, to: Account, unit: Currency, amount: Decimal.Value): void {
  book(bank, { from: from.id, to: to.id, unit, amount }, ownTransfer(from.customerId));
}

/** Brings money in by way of the main account, whose balance ends where it was. */
export function fundFromOtherBank(bank: Bank, account: Account, currency: Currency, amount: Decimal.Value): void {
  const main = mainAccountOf(bank, account.customerId);
  receiveFromOtherBank(bank, main, { amount, currency });
  moveBetweenOwn(bank, main, account, currency, amount);
}

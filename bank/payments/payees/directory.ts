import { findMainAccount } from '../../accounts/accounts.ts';
import { findCustomerAt } from '../../customer/contacts.ts';
import { fullNameOf } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { payableSharedAccounts } from '../../sharedAccounts/money.ts';
import { identifierOf, namedMembersOf } from '../../sharedAccounts/stakes.ts';
import { defaultBankOf, isRegisteredAt } from '../fps/registrations.ts';
import { findBank, OWN_BANK_CODE } from './banks.ts';
import { type BankAccount, type Identifier, keyOf } from './identifiers.ts';
import { maskedNameOf, maskedNamesOf, maskName } from './maskedNames.ts';
import { ALL_OUTSIDERS, type Merchant } from './outsiders.ts';

/** Who is behind an identifier. */
export interface Recipient {
  /** For the bank's own books. A payer who has only a proxy or a number of this bank sees `maskedName`. */
  readonly name: string;
  /** A merchant's name is not masked. */
  readonly maskedName: string;
  readonly bankCode: string;
  readonly accountNumber: string;
  /** Null at another bank. */
  readonly customerId: string | null;
  /** What is paid goes there, and not to the customer's own account. */
  readonly sharedAccountId?: string;
  readonly memberIds?: readonly string[];
  readonly isRealTime: boolean;
  readonly isSuspicious: boolean;
  /** Whether other banks, too, send what is paid to this proxy here. */
  readonly isKivDefault: boolean;
  readonly merchant: Merchant | null;
}

/** The customer who is paid. A shared account is found under its members' names, and is nobody's alone. */
export const personAt = (recipient: Recipient | null): string | undefined =>
  (!recipient?.sharedAccountId && recipient?.customerId) || undefined;

export const isOwnAccount = (customerId: string, recipient: Recipient | null): boolean =>
  personAt(recipient) === customerId;

/** The watch list holds every number at another bank that ends in 666. */
export const isSuspiciousAccount = ({ bankCode, accountNumber }: BankAccount) =>
  bankCode !== OWN_BANK_CODE && accountNumber.endsWith('666');

function findCustomer(bank: Bank, identifier: Identifier): Recipient | null {
  const key = keyOf(identifier);
  const holder = findCustomerAt(bank, identifier);
  for (const customer of holder ? [holder] : Object.values(bank.state.customers)) {
    const main = customer.extendedStatus === 'ACTIVE' ? findMainAccount(bank, customer.id) : undefined;
    if (main?.kind !== 'main') continue;
    const account = { bankCode: OWN_BANK_CODE, accountNumber: main.accountNumber };
    if (!holder && keyOf({ account }) !== key) continue;
    return {
      ...account,
      name: fullNameOf(bank, customer.id),
      maskedName: maskedNameOf(customer),
      customerId: customer.id,
      isRealTime: true,
      isSuspicious: false,
      isKivDefault: defaultBankOf(bank, key) === OWN_BANK_CODE,
      merchant: null,
    };
  }
  return null;
}

function findShared(bank: Bank, identifier: Identifier): Recipient | null {
  const key = keyOf(identifier);
  for (const { account, holder } of identifier.account ? payableSharedAccounts(bank) : []) {
    const address = identifierOf(account);
    if (keyOf(address) !== key) continue;
    return {
      ...address.account,
      name: fullNameOf(bank, holder.id),
      maskedName: maskedNamesOf(bank, account),
      customerId: holder.id,
      sharedAccountId: account.id,
      memberIds: namedMembersOf(account),
      isRealTime: true,
      isSuspicious: false,
      isKivDefault: false,
      merchant: null,
    };
  }
  return null;
}

function atOtherBank(account: BankAccount, name: string, maskedName: string, merchant?: Merchant): Recipient | null {
  const { bankCode, accountNumber } = account;
  const clearingBank = findBank(bankCode);
  if (!clearingBank || bankCode === OWN_BANK_CODE) return null;
  return {
    name,
    maskedName,
    bankCode,
    accountNumber,
    customerId: null,
    isRealTime: clearingBank.isRealTime,
    isSuspicious: isSuspiciousAccount(account),
    isKivDefault: false,
    merchant: merchant ?? null,
  };
}

/**
 * Null when nobody is there. Customers of this bank are found by phone number, verified e-mail address and account
 * number, whether or not they have registered for FPS. Other banks hold every account number but those that end in
 * 0000, under the name that the payer gives. With a `bankCode`, a proxy is looked for at that bank alone.
 */
export function lookUp(bank: Bank, identifier: Identifier, bankCode?: string | null): Recipient | null {
  const key = keyOf(identifier);
  if (!key) return null;
  const customer = findCustomer(bank, identifier) ?? findShared(bank, identifier);
  if (customer) {
    if (identifier.account || !bankCode || bankCode === OWN_BANK_CODE) return customer;
    const elsewhere = { bankCode, accountNumber: `7${customer.accountNumber.slice(1)}` };
    return isRegisteredAt(bank, key, bankCode) ? atOtherBank(elsewhere, customer.name, customer.maskedName) : null;
  }

  const { account } = identifier;
  if (account && key === keyOf({ account })) {
    const name = account.accountHolderName ?? '';
    return account.accountNumber.endsWith('0000') ? null : atOtherBank(account, name, name);
  }
  const outsider = ALL_OUTSIDERS.find(({ proxies }) => proxies.some((proxy) => keyOf(proxy) === key));
  if (!outsider || (bankCode && bankCode !== outsider.bankCode)) return null;
  const { name, merchant } = outsider;
  return atOtherBank(outsider, name, merchant ? name : maskName(name), merchant);
}

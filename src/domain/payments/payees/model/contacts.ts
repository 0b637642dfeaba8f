/*
 * Brings the three kinds of contact, saved, frequent and from the phone book, into the shapes that
 * the payment flows use. `getPayeeId` settles which id the bank knows, and both conversions rely
 * on it. `convertToRequestee` builds on `convertGQLPayeeWithAccount`, so a field dropped there is
 * lost to both.
 */
import { config } from '#/core/config/config';
import type { FrequentUsersInput } from '#/core/graphql/schema.generated';
import { isKorvelBankCode } from '../banks/bankCodes';
import type { FrequentContactFragment, SavedPayeeFragment } from '../payees.generated';
import { getCurrencyFromAccount } from './currencies';
import { convertIdentifierToString, payeeToIdentifier } from './identifiers';
import type { Payee, PayeeIdentifier, Requestee } from './Payee';

export type SavedPayee = SavedPayeeFragment;
export type FrequentPayee = FrequentContactFragment;

export interface PhoneBookContact extends Payee {
  readonly __typename: 'PhoneBookContact';
  /** Keys a list; the bank does not know it. */
  readonly id: string;
}

/** Anybody whom a list offers to pay. */
export type Contact = SavedPayee | FrequentPayee | PhoneBookContact;

/** The id under which the bank has saved this contact, if it has. */
export function getPayeeId(contact: Contact): string | undefined {
  // A phone book entry has an id as well, but only for list keys; returning it would make the
  // entry pass for a saved payee.
  if (contact.__typename === 'PhoneBookContact') return undefined;
  // A frequent payee carries the saved id in `payeeId`. An empty id becomes undefined.
  return (contact.__typename === 'Payee' ? contact.id : contact.payeeId) || undefined;
}

/** A shared account is here too, but has no customer's id. */
export const isAtKiv = ({ customerId, account }: Contact) => Boolean(customerId) || isKorvelBankCode(account?.bankCode);

export function convertGQLPayeeWithAccount(contact: Contact): Payee {
  const { customerId, name, email, phoneNumber, account, fpsId, createdTimestamp } = contact;
  return {
    id: getPayeeId(contact),
    customerId,
    name,
    email,
    phoneNumber,
    account,
    fpsId,
    isFromPhoneBook: contact.__typename === 'PhoneBookContact',
    currency: getCurrencyFromAccount(contact),
    createdTimestamp,
    frequentPayeeId: contact.__typename === 'FrequentPayee' ? contact.frequentPayeeId : undefined,
  };
}

/**
 * Starts with amount 0, not customized. The key is the contact's address as text, so two contacts
 * with the same address get the same key.
 */
export function convertToRequestee(contact: Contact): Requestee {
  const { name, email, phoneNumber, account, currency, createdTimestamp, frequentPayeeId } =
    convertGQLPayeeWithAccount(contact);
  // Used twice below: for the requestee and inside the account target.
  const id = getPayeeId(contact);
  return {
    id,
    name,
    key: convertIdentifierToString(contact),
    email: email ?? undefined,
    phoneNumber: payeeToIdentifier({ phoneNumber }).phoneNumber ?? undefined,
    currency,
    amount: 0,
    amountCustomized: false,
    bankAccountTarget: account
      ? { bankAccount: { bankCode: account.bankCode, accountNumber: account.accountNumber }, payeeId: id }
      : undefined,
    createdTimestamp,
    frequentPayeeId,
  };
}

/** Money can be requested only from customers of this bank. */
export const getFrequentUsersInput = ({ isRequestMoneyFlow }: { isRequestMoneyFlow: boolean }): FrequentUsersInput => ({
  withEmail: !isRequestMoneyFlow,
  withFpsId: !isRequestMoneyFlow,
  withAccount: !isRequestMoneyFlow || config.enableRequestMoneyWithBankAccount,
  withPhone: true,
  onlyKiv: isRequestMoneyFlow,
});

/**
 * Each field is converted separately because `payeeToIdentifier` returns a single address: given a
 * payee with phone and email at once, it would keep just the phone. Empty fields add nothing, so
 * the result holds all the addresses that are filled in.
 */
export const convertToFundsPullIdentifierInput = (payees: readonly PayeeIdentifier[]): PayeeIdentifier[] =>
  payees.map(({ account, email, fpsId, phoneNumber }) => ({
    ...payeeToIdentifier({ account }),
    ...payeeToIdentifier({ email }),
    ...payeeToIdentifier({ fpsId }),
    ...payeeToIdentifier({ phoneNumber }),
  }));

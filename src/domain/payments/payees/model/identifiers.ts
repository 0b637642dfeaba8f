/*
 * Reduces, writes out and compares the addresses to which a payment can go. `payeeToIdentifier`
 * picks one address from a payee that may have several, and `getIdentifierKey` turns it into a
 * text that is equal for equal addresses. Comparison rests on these keys, so a change in how a key
 * is built changes which payees count as the same.
 */
import './texts';
import { formatPhoneNumber } from '#/components/phoneNumberInput/formatPhoneNumber';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { isKorvelBankCode, KORVEL_BRANCH_CODE } from '../banks/bankCodes';
import type { BankAccount, PayeeIdentifier } from './Payee';

/** An account number of this bank without its branch code. */
export const KORVEL_ACCOUNT_NUMBER_LENGTH = 9;

/**
 * Covers the plain hyphen, the typographic hyphens and dashes, and the mathematical minus sign.
 * Blanks stay.
 */
export const removePlusSignsAndDashChars = (text: string) => text.replace(/[+\-‐-―−]/g, '');

/**
 * "852" and "+852" both become "+852".
 */
const normalizeCountryCode = (countryCode: string) => `+${countryCode.replace(/\D/g, '')}`;

export function getNormalizedIdentifier(identifier: PayeeIdentifier): PayeeIdentifier {
  const { email, phoneNumber, account, fpsId } = identifier;
  // An empty email still counts as the kind here and wins over the other fields, so a payee with
  // several fields should pass through `payeeToIdentifier` first.
  if (typeof email === 'string') return { email: email.toLowerCase() };
  if (phoneNumber)
    return { phoneNumber: { number: phoneNumber.number, countryCode: normalizeCountryCode(phoneNumber.countryCode) } };
  if (account) {
    const { accountNumber, accountHolderName, bankCode } = account;
    // Copies the three named fields, so anything else on the object, such as a `__typename`, is
    // left behind.
    return { account: { accountNumber, accountHolderName, bankCode } };
  }
  return typeof fpsId === 'string' ? { fpsId } : identifier;
}

export function convertIdentifierToString(
  { email, phoneNumber, account, fpsId }: PayeeIdentifier,
  { withoutBankCode = false } = {},
): string {
  // Empty texts are passed over. An account reads "801-418662310", or just the number with
  // `withoutBankCode`.
  if (email) return email;
  if (phoneNumber) return formatPhoneNumber(phoneNumber.countryCode, phoneNumber.number);
  if (account) return withoutBankCode ? account.accountNumber : `${account.bankCode}-${account.accountNumber}`;
  return fpsId ?? '';
}

export function getIdentifierLabel(
  t: TranslationFunction,
  { fpsId, account, phoneNumber, email }: PayeeIdentifier,
): string {
  // Tests the type and not the content, so a field that is still empty already has its label.
  if (typeof fpsId === 'string') return t('payment.payment.identifierType.fpsId');
  if (account) return t('payment.payment.identifierType.bankAccount');
  if (phoneNumber) return t('payment.payment.identifierType.phone');
  return typeof email === 'string' ? t('payment.payment.identifierType.email') : '';
}

/** Nothing uses it yet. */
export const getProxyDescription = (t: TranslationFunction, identifier: PayeeIdentifier) => ({
  identifierType: `${getIdentifierLabel(t, identifier)}: `,
  identifier: convertIdentifierToString(identifier),
});

/** One address and nothing else, fit to be sent to the bank. */
export function payeeToIdentifier({ phoneNumber, account, fpsId, email }: PayeeIdentifier): PayeeIdentifier {
  // Phone comes first, then account, FPS id and email. `getIdentifierKey` inherits this order, so
  // someone with phone and email is compared by phone.
  if (phoneNumber) return { phoneNumber: { countryCode: phoneNumber.countryCode, number: phoneNumber.number } };
  if (account) {
    const { accountNumber, bankCode, accountHolderName } = account;
    // An empty or null holder's name leaves the key out altogether.
    return { account: { accountNumber, bankCode, ...(accountHolderName && { accountHolderName }) } };
  }
  if (fpsId) return { fpsId };
  return email ? { email } : {};
}

/** Nothing uses it yet. */
export function getProxyFromPayeeOrIdentifier(
  payee?: PayeeIdentifier | null,
  identifier?: PayeeIdentifier | null,
): PayeeIdentifier {
  const { phoneNumber, email, fpsId, account } = payee ?? identifier ?? {};
  return { phoneNumber, email, fpsId, account };
}

/** People give a number of this bank with or without its branch code. */
export function injectKivBranchCodeToAccountIdentifier(account: BankAccount): BankAccount {
  // The length alone tells the two forms apart: "204818364" becomes "001204818364", and a number
  // of any other length stays as it is.
  const lacksBranch =
    isKorvelBankCode(account.bankCode) && account.accountNumber.length === KORVEL_ACCOUNT_NUMBER_LENGTH;
  return lacksBranch ? { ...account, accountNumber: KORVEL_BRANCH_CODE + account.accountNumber } : account;
}

export function getUniqueAccountIdentifier(account: BankAccount): string {
  // Blanks and dashes must go before the branch code is added, since "204 818 364" has eleven
  // characters and would not be recognised as a bare number.
  const accountNumber = account.accountNumber.replace(/[\s-]/g, '').toUpperCase();
  return convertIdentifierToString({ account: injectKivBranchCodeToAccountIdentifier({ ...account, accountNumber }) });
}

/** Equal for every way of writing the same address; empty when there is none. */
export function getIdentifierKey(identifier: PayeeIdentifier): string {
  const { email, phoneNumber, account, fpsId } = payeeToIdentifier(identifier);
  // The kind leads each key, so an FPS id cannot equal an account or phone number with the same
  // digits.
  if (phoneNumber) return `phone ${convertIdentifierToString({ phoneNumber })}`;
  if (account) return `account ${getUniqueAccountIdentifier(account)}`;
  if (fpsId) return `fpsId ${fpsId}`;
  return email ? `email ${email.trim().toLowerCase()}` : '';
}

export function areIdentifiersEqual(one: PayeeIdentifier, other: PayeeIdentifier): boolean {
  const key = getIdentifierKey(one);
  // Two identifiers without an address both have an empty key, and must not count as the same
  // payee.
  return key !== '' && key === getIdentifierKey(other);
}

import { quoted, type Wording } from '../../content/DomainContent.ts';
import { formatPhoneNumber, type PhoneNumber, toPhoneNumber } from '../../customer/customer.ts';
import { BankError } from '../../frame/BankError.ts';
import { OWN_BANK_CODE, OWN_BRANCH_CODE } from './banks.ts';

export interface BankAccount {
  accountNumber: string;
  bankCode: string;
  accountHolderName?: string | null;
}

/** Where a payment goes: one of the four. */
export interface Identifier {
  phoneNumber?: PhoneNumber | null;
  email?: string | null;
  fpsId?: string | null;
  account?: BankAccount | null;
}

export const PayeeErrorCode = {
  InvalidIdentifier: 'ERR_PAY_601',
  AlreadySaved: 'ERR_PAY_602',
  InvalidName: 'ERR_PAY_603',
  RegistrationLocked: 'ERR_PAY_604',
  CurrencyNotSupported: 'ERR_PAY_605',
} as const;

const OWN_NUMBER_LENGTH = 9;
const digitsOf = (text: string) => text.replace(/\D/g, '');

/** A number of this bank may be written with or without the branch code. */
const bareAccountNumber = ({ bankCode, accountNumber }: BankAccount) =>
  bankCode === OWN_BANK_CODE && accountNumber.length > OWN_NUMBER_LENGTH && accountNumber.startsWith(OWN_BRANCH_CODE)
    ? accountNumber.slice(OWN_BRANCH_CODE.length)
    : accountNumber;

/** Without the 0 that many people put before it. One that cannot exist stays as it was written. */
function tidyPhoneNumber({ countryCode, number }: PhoneNumber): PhoneNumber {
  const written = { countryCode: `+${digitsOf(countryCode)}`, number: digitsOf(number) };
  return toPhoneNumber(written) ?? written;
}

/** Equal for every way of writing the same address. */
export function keyOf({ phoneNumber, email, fpsId, account }: Identifier): string {
  if (phoneNumber) {
    // Whole lists are compared, and the numbering plans take their time.
    const { countryCode, number } = /^\D*0/.test(phoneNumber.number) ? tidyPhoneNumber(phoneNumber) : phoneNumber;
    return `phone ${digitsOf(countryCode)} ${digitsOf(number)}`;
  }
  if (email) return `email ${email.trim().toLowerCase()}`;
  if (fpsId) return `fpsId ${fpsId.trim()}`;
  return account ? `account ${account.bankCode} ${bareAccountNumber(account).toUpperCase()}` : '';
}

/** As the customer would write it. */
export const addressOf = ({ phoneNumber, email, fpsId, account }: Identifier): string =>
  phoneNumber ? formatPhoneNumber(phoneNumber) : (email ?? fpsId ?? account?.accountNumber ?? '');

/** With the address, since that is what a thief would change. */
export function wordPayee(name: string, address: string): Wording {
  const { en, zh } = quoted(name);
  return name ? { en: `${en}, ${address}`, zh: `${zh}（${address}）` } : { en: address, zh: address };
}

function tidy({ phoneNumber, email, fpsId, account }: Identifier): Identifier | false {
  if (phoneNumber) {
    const [code, number] = [digitsOf(phoneNumber.countryCode), digitsOf(phoneNumber.number)];
    return /^\d{1,3}$/.test(code) && /^\d{4,14}$/.test(number) && { phoneNumber: tidyPhoneNumber(phoneNumber) };
  }
  if (email) return /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email.trim()) && { email: email.trim().toLowerCase() };
  if (fpsId) return /^\d{7,9}$/.test(fpsId) && { fpsId };
  if (!account) return false;
  const accountHolderName = account.accountHolderName?.trim() || null;
  const isValid = /^[a-z\d]{1,34}$/i.test(account.accountNumber) && (accountHolderName?.length ?? 0) <= 140;
  return (
    isValid && { account: { bankCode: account.bankCode, accountNumber: account.accountNumber, accountHolderName } }
  );
}

/** The identifier as the bank stores it. Refuses one that is malformed or names several addresses. */
export function checkIdentifier(input: Identifier): Identifier {
  const given = [input.phoneNumber, input.email, input.fpsId, input.account].filter(Boolean);
  const identifier = given.length === 1 && tidy(input);
  if (!identifier) throw new BankError(PayeeErrorCode.InvalidIdentifier, 'This is not an address that can be paid.');
  return identifier;
}

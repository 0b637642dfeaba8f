import {
  HONG_KONG_DIAL_CODE,
  LOCAL_NUMBER_LENGTH,
  MAINLAND_MOBILE,
  splitFormattedPhoneNumber,
} from '#/components/phoneNumberInput/formatPhoneNumber';
import { isEmailAddress } from '#/domain/customer/profile/Contact';
import { toPlainText } from '#/platform/keyboard/plainText';
import { getNormalizedIdentifier, removePlusSignsAndDashChars } from '../model/identifiers';
import type { PayeeIdentifier, PhoneNumber } from '../model/Payee';

export interface Country {
  readonly dialCode: string;
  readonly numberLength: number;
}

/** Where a number without a dialling code belongs. */
export const COUNTRY: Country = { dialCode: HONG_KONG_DIAL_CODE, numberLength: LOCAL_NUMBER_LENGTH };

/** What people type or paste as a phone number. An iPhone copies one between invisible marks, with dashes of its own. */
export const PHONE_FORMAT = /^\p{Cf}*\+?[\d\s()\p{Pd}\p{Cf}]+$/u;

const MIN_FOREIGN_NUMBER_LENGTH = 7;
const MAX_FOREIGN_NUMBER_LENGTH = 13;

/** A first digit that stands alone is a dialling code too, as in "1 (301) 234-5678". */
const WITH_DIAL_CODE = /\+|^\D*1\D/;

/** A number longer than a local one begins with its dialling code, unless it is a Mainland mobile. */
export function getPhoneNumberInput(text: string, country: Country = COUNTRY): PhoneNumber {
  const digits = toPlainText(text).replace(/\D/g, '');
  // People here leave out the +86, and hardly ever the +1 that such a number seems to begin with.
  const mainlandMobile = MAINLAND_MOBILE.exec(digits)?.[1];
  if (mainlandMobile) return { countryCode: '+86', number: mainlandMobile };
  const number = digits.replace(/^00/, '');
  return number.length <= country.numberLength
    ? { countryCode: country.dialCode, number }
    : splitFormattedPhoneNumber(`+${number}`);
}

/** Cleaned first, a number would no longer show that it has its dialling code. */
export function readPhoneNumber(written: string, country?: Country): PhoneNumber {
  const text = toPlainText(written);
  const { countryCode, number } = WITH_DIAL_CODE.test(text)
    ? splitFormattedPhoneNumber(text)
    : getPhoneNumberInput(removePlusSignsAndDashChars(text), country);
  const mainlandMobile = countryCode === '+86' ? MAINLAND_MOBILE.exec(number)?.[1] : undefined;
  return { countryCode, number: mainlandMobile ?? number };
}

/** The phone number or e-mail address that the text is, once it is complete. */
export function readAdHocIdentifier(typed: string): PayeeIdentifier | undefined {
  const text = toPlainText(typed).trim();
  if (isEmailAddress(text)) return getNormalizedIdentifier({ email: text });
  if (!PHONE_FORMAT.test(text)) return undefined;

  const phoneNumber = readPhoneNumber(text);
  const { length } = phoneNumber.number;
  const isComplete =
    phoneNumber.countryCode === COUNTRY.dialCode
      ? length === COUNTRY.numberLength
      : length >= MIN_FOREIGN_NUMBER_LENGTH && length <= MAX_FOREIGN_NUMBER_LENGTH;
  return isComplete ? { phoneNumber } : undefined;
}

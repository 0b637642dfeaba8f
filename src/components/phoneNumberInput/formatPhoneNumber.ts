import { toPlainText } from '#/platform/keyboard/plainText';

export const HONG_KONG_DIAL_CODE = '+852';
export const LOCAL_NUMBER_LENGTH = 8;
/** Many people put a 0 before it. */
export const MAINLAND_MOBILE = /^0?(1[3-9]\d{9})$/;

/** No dialling code begins with another: these have one digit or two, all others three. */
const DIAL_CODE = /^(?:[17]|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})/;

const GROUPS_BY_LENGTH: Readonly<Record<number, RegExp>> = {
  8: /^(.{4})(.{4})$/,
  9: /^(.{3})(.{3})(.{3})$/,
  10: /^(.{3})(.{3})(.{4})$/,
  11: /^(.{3})(.{4})(.{4})$/,
};

/** The asterisks of a masked number count as digits. */
function digitsOf(text: string): string {
  return toPlainText(text).replace(/[^\d*]/g, '');
}

/** "+852 9123 4567", however the two parts were written. */
export function formatPhoneNumber(countryCode: string, number: string): string {
  const code = digitsOf(countryCode);
  const digits = digitsOf(number);
  const groups = GROUPS_BY_LENGTH[digits.length]?.exec(digits)?.slice(1) ?? [digits];
  return [code && `+${code}`, ...groups].filter(Boolean).join(' ');
}

/** Reads a number with its dialling code, with or without separators. Eight bare digits are a Hong Kong number. */
export function splitFormattedPhoneNumber(text: string): { countryCode: string; number: string } {
  const digits = digitsOf(text);
  if (!text.includes('+') && digits.length <= LOCAL_NUMBER_LENGTH)
    return { countryCode: HONG_KONG_DIAL_CODE, number: digits };
  const code = digits.match(DIAL_CODE)?.[0] ?? digits;
  return { countryCode: `+${code}`, number: digits.slice(code.length) };
}

/** The bank's records have a payee's number in one piece, where others have an e-mail address or an account. */
export function formatPayeeAddress(address: string): string {
  if (!/^\+[\d* ]+$/.test(address)) return address;
  const { countryCode, number } = splitFormattedPhoneNumber(address);
  return formatPhoneNumber(countryCode, number);
}

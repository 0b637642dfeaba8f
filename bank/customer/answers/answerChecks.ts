import { COUNTRIES } from '../../base/reference/countries.ts';
import { invalidInput } from '../../frame/BankError.ts';

type Text = string | null | undefined;

const MAX_TEXT_LENGTH = 100;

export function optionalText(text: Text, what: string, maxLength = MAX_TEXT_LENGTH): string | undefined {
  const trimmed = text?.trim();
  if (!trimmed) return undefined;
  if (trimmed.length > maxLength) throw invalidInput(`The ${what} is too long.`);
  return trimmed;
}

export function required<Value>(value: Value | null | undefined, what: string): Value {
  if (value === null || value === undefined) throw invalidInput(`The ${what} is missing.`);
  return value;
}

export const requiredText = (text: Text, what: string, maxLength?: number) =>
  required(optionalText(text, what, maxLength), what);

export const requiredNickname = (text: Text) => requiredText(text, 'nickname', 30);

export function englishText(text: Text, what: string, maxLength?: number): string {
  // Chinese keyboards write wide commas and digits, and an address that is pasted may have blanks of its own.
  const trimmed = requiredText(text, what, maxLength).normalize('NFKC');
  if (/[^\x20-\x7e\t\r\n‘’“”–—]/.test(trimmed)) throw invalidInput(`The ${what} must be in English.`);
  return trimmed;
}

export function knownCountry(code: Text): string {
  const country = COUNTRIES.find(({ isoAlpha2Code }) => isoAlpha2Code === code);
  if (!country) throw invalidInput('Unknown country.');
  return country.isoAlpha2Code;
}

export function distinct<Value>(values: readonly Value[], what: string, most = values.length): Value[] {
  if (values.length === 0 || values.length > most || new Set(values).size < values.length) {
    throw invalidInput(`The ${what} are missing, too many or repeated.`);
  }
  return [...values];
}

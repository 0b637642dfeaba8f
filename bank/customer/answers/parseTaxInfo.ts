import { BankError } from '../../frame/BankError.ts';
import type { TaxInfo } from '../customer.ts';
import { distinct, knownCountry, optionalText } from './answerChecks.ts';

const MAX_TAX_RESIDENCIES = 10;
const MAX_REASON_LENGTH = 500;

/** A number is the same with or without blanks, dashes, dots, slashes and brackets. */
export const bareTaxId = (taxId: string): string =>
  taxId
    .normalize('NFKC')
    .replace(/[\s()./-]/g, '')
    .toUpperCase();

/** Of the bare number. */
const TAX_ID_FORMATS: Record<string, RegExp> = {
  CN: /^\d{17}[\dX]$/,
  GB: /^(\d{10}|[A-Z]{2}\d{6}[A-D])$/,
  HK: /^[A-Z]{1,2}\d{6}[\dA]$/,
  US: /^\d{9}$/,
};
const ANY_FORMAT = /^[A-Z\d]{5,20}$/;

type Entry = { [Field in keyof TaxInfo]: TaxInfo[Field] | (Field extends 'country' ? never : null) };

function isAcceptable({ country, taxId, reason }: TaxInfo): boolean {
  if (!taxId) return reason !== undefined;
  return (TAX_ID_FORMATS[country] ?? ANY_FORMAT).test(bareTaxId(taxId));
}

/** Each residency needs a tax number in its country's format, or a reason for having none. */
export function parseTaxInfo(entries: readonly Entry[]): TaxInfo[] {
  const records = entries.map(({ country, taxId, reason, providedByCustomer }) => ({
    country: knownCountry(country),
    taxId: optionalText(taxId, 'tax number'),
    reason: optionalText(reason, 'reason', MAX_REASON_LENGTH),
    providedByCustomer: providedByCustomer ?? true,
  }));
  const countries = records.map(({ country }) => country);
  distinct(countries, 'tax residencies', MAX_TAX_RESIDENCIES);

  const refused = records.filter((record) => !isAcceptable(record));
  if (refused.length > 0) {
    const validationErrors = refused.map(({ country }) => ({ countryId: country }));
    throw new BankError('ERR_CUST_052', 'A tax number is missing or wrong.', { validationErrors });
  }
  return records;
}

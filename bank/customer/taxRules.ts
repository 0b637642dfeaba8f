import { BankError } from '../frame/BankError.ts';
import type { Customer } from './customer.ts';

/**
 * Where an address, or being a US person, points to a tax residency that the customer has not declared. Any other
 * nationality alone does not.
 */
export function undeclaredResidencies(customer: Customer): string[] {
  const { nationalities, usCitizenOrGreenCardHolder, residentialAddress, mailingAddress, taxInfo } = customer;
  const isUsPerson = usCitizenOrGreenCardHolder === true || nationalities.includes('US');
  const addresses = [residentialAddress, mailingAddress].flatMap((address) => address?.countryCodeISO2 ?? []);
  const signs = isUsPerson ? ['US', ...addresses] : addresses;
  const isDeclared = (code: string) => code === 'HK' || taxInfo.some(({ country }) => country === code);
  return [...new Set(signs)].filter((code) => !isDeclared(code));
}

const TAX_DETAILS = [
  'residentialAddress',
  'mailingAddress',
  'nationalities',
  'usCitizenOrGreenCardHolder',
  'taxInfo',
] as const;

/** A change that has nothing to do with tax is not held up by what is missing there. */
export function checkTaxRules(customer: Customer, change: Partial<Customer>): void {
  if (!TAX_DETAILS.some((detail) => detail in change)) return;

  const changed = { ...customer, ...change };
  const validationErrors = undeclaredResidencies(changed).map((countryId) => ({ countryId }));
  if (validationErrors.length > 0) {
    throw new BankError('ERR_CUST_050', 'A tax record is missing.', { validationErrors });
  }
  if (changed.nationalities.includes('US') && changed.usCitizenOrGreenCardHolder !== true) {
    throw new BankError('ERR_CUST_051', 'A US national has not confirmed to be a US citizen.');
  }
}

import type { Customer } from './customer.ts';

/**
 * By the customer's own word, given at the sign-up or at any time since. A mailing address there asks for a tax record
 * as well: whoever lives elsewhere has given a reason for having no number, and is none.
 */
export const isUsTaxpayer = ({ usCitizenOrGreenCardHolder, taxInfo, residentialAddress }: Customer): boolean =>
  usCitizenOrGreenCardHolder === true ||
  taxInfo.some(
    ({ country, taxId }) => country === 'US' && (Boolean(taxId) || residentialAddress?.countryCodeISO2 === 'US'),
  );

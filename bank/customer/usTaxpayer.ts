import type { Customer } from './customer.ts';

/** By the customer's own word, given at the sign-up or at any time since. */
export const isUsTaxpayer = ({ usCitizenOrGreenCardHolder, taxInfo }: Customer): boolean =>
  usCitizenOrGreenCardHolder === true || taxInfo.some(({ country }) => country === 'US');

import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import type { Applicant } from '../frame/withAnswers';

const { HONG_KONG, UNITED_STATES } = CountryIsoAlpha2Codes;

type Addresses = Pick<Applicant, 'residentialAddress' | 'mailingAddress'>;

/** The bank takes an address abroad, and a US person, for signs of a tax residency there, and asks about it. */
export function countriesToDeclare({ residentialAddress, mailingAddress }: Addresses, isUsPerson: boolean): string[] {
  const addresses = [residentialAddress, mailingAddress].flatMap((address) => address?.countryCodeISO2 ?? []);
  const signs = isUsPerson ? [UNITED_STATES, ...addresses] : addresses;
  return [...new Set(signs)].filter((code) => code !== HONG_KONG);
}

export const lacksTaxResidency = (applicant: Addresses & Pick<Applicant, 'usCitizenOrGreenCardHolder' | 'taxInfo'>) =>
  countriesToDeclare(applicant, applicant.usCitizenOrGreenCardHolder === true).some(
    (code) => !applicant.taxInfo.some(({ country }) => country === code),
  );

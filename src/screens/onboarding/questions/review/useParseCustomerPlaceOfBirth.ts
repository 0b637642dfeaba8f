import { checkIfCountryOfBirthIsCityState } from '#/components/nationality/placeOfBirth';
import { useCountryCodeToCountryMap } from '#/core/referenceData/countries';
import { useLocaleForCountryList } from '#/core/texts/useLocaleForCountryList';

export function useParseCustomerPlaceOfBirth(countryOfBirth?: string | null, placeOfBirth?: string | null): string {
  const countryNames = useCountryCodeToCountryMap(useLocaleForCountryList(true));
  const place = checkIfCountryOfBirthIsCityState(countryOfBirth) ? null : placeOfBirth;
  return [countryOfBirth && countryNames[countryOfBirth], place].filter(Boolean).join(' / ');
}

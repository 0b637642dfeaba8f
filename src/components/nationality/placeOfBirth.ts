/*
 * Decides whether a place of birth must be asked for, whether an answer will do and what is sent
 * in the end. A city state answers for itself: validation accepts it without a place, and its own
 * name is sent. Suggested places are renamed here as well.
 */
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { useCountryCodeToCountryMap } from '#/core/referenceData/countries';
import { SupportedLanguages } from '#/core/texts/languages';

type Text = string | null | undefined;

/**
 * Typed with `Text` so that `includes` accepts null and undefined, for which it gives false.
 */
const CITY_STATES: readonly Text[] = [
  CountryIsoAlpha2Codes.HONG_KONG,
  CountryIsoAlpha2Codes.SINGAPORE,
  CountryIsoAlpha2Codes.MACAO,
];

export const checkIfCountryOfBirthIsCityState = (countryCode: Text) => CITY_STATES.includes(countryCode);

/** `placeOfBirth` is the place on record. Pass it only while the country of birth is the one on record. */
export const checkIfPlaceOfBirthIsRequired = (form: { placeOfBirth: Text; hasMoreThanOneTaxInput: boolean }) =>
  !form.placeOfBirth && form.hasMoreThanOneTaxInput;

type Answer = { isPlaceOfBirthRequired: boolean; selectedPlaceOfBirth: Text };

export const checkIfPlaceOfBirthIsValid = (answer: Answer & { isCountryOfBirthCityState: boolean }) =>
  !answer.isPlaceOfBirthRequired || answer.isCountryOfBirthCityState || Boolean(answer.selectedPlaceOfBirth);

export function useGetPlaceOfBirthBeforeSubmit() {
  // The bank keeps the place in English, whatever the app's language.
  const countryNames = useCountryCodeToCountryMap(SupportedLanguages.En);
  return ({ isPlaceOfBirthRequired, selectedPlaceOfBirth, countryOfBirth }: Answer & { countryOfBirth: Text }) => {
    // A place that is not required is left out even when one was selected.
    if (!isPlaceOfBirthRequired) return undefined;
    // The first test also narrows the code to a string, which the lookup needs.
    if (countryOfBirth && checkIfCountryOfBirthIsCityState(countryOfBirth)) return countryNames[countryOfBirth];
    return selectedPlaceOfBirth ?? undefined;
  };
}

/**
 * Both patterns are tied to the end of the text: 'Taipa, Macau' becomes 'Taipa, Macao SAR', while
 * a name in the middle is untouched. Each place is copied, so the results passed in stay as they
 * were.
 */
export const transformGooglePlacesResults = <Place extends { infoText: string }>(results: readonly Place[]): Place[] =>
  results.map((place) => ({
    ...place,
    infoText: place.infoText.replace(/Hong Kong$/, 'Hong Kong SAR').replace(/Maca[uo]$/, 'Macao SAR'),
  }));

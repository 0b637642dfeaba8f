import { useState } from 'react';
import {
  checkIfCountryOfBirthIsCityState,
  checkIfPlaceOfBirthIsRequired,
  checkIfPlaceOfBirthIsValid,
  useGetPlaceOfBirthBeforeSubmit,
} from '#/components/nationality/placeOfBirth';
import { hasNonEnglishCharacters } from '#/components/strings/characters';
import { type OnboardingTaxInfo, parseOnboardingTaxInfo } from '#/components/taxResidency/taxInfo';
import { GQLError } from '#/core/errors/GQLError';
import { isRecord } from '#/core/errors/isRecord';
import type { Applicant } from '../frame/withAnswers';
import { countriesToDeclare } from './countriesToDeclare';

const TAX_ID_REFUSED = 'ERR_CUST_052';

/** With the reason for having no tax number. */
export type TaxResidency = OnboardingTaxInfo & { reason?: string | null };
export type TaxInput = TaxResidency & { key: number };

/** The country of such a row can be changed, and then it stays as a row of its own beside the next one. */
function rowsBeside(inputs: readonly TaxInput[], countries: readonly string[]): TaxInput[] {
  const lowestKey = Math.min(0, ...inputs.map(({ key }) => key));
  return countries.map((country, index) => ({ key: lowestKey - 1 - index, country, taxId: null }));
}

/** A newcomer starts with the place that issued their identity card, whose number is their tax number there. */
function initialTaxInputs({ taxInfo, idIssuingCountry, idCardNumber }: Applicant): TaxInput[] {
  const records = taxInfo.length > 0 ? taxInfo : [{ country: idIssuingCountry, taxId: idCardNumber }];
  return parseOnboardingTaxInfo(records).map((input, key) => ({ ...input, key, reason: taxInfo[key]?.reason }));
}

function refusedCountryOf(error: unknown): string | undefined {
  const first = error instanceof GQLError && error.errorCode === TAX_ID_REFUSED && error.validationErrors?.[0];
  return isRecord(first) && typeof first.countryId === 'string' ? first.countryId : undefined;
}

export type TaxForm = ReturnType<typeof useTaxForm>;

/** The tax residencies, the main one first, and the place of birth that a second one calls for. */
export function useTaxForm(applicant: Applicant, countryOfBirth: string, isUsPerson: boolean) {
  const getPlaceOfBirthBeforeSubmit = useGetPlaceOfBirthBeforeSubmit();
  // As it was at the start: a place that this form has just stored must not make its own field vanish.
  const [recorded] = useState(applicant);
  const [givenInputs, setTaxInputs] = useState(() => initialTaxInputs(applicant));
  const neededCountries = countriesToDeclare(applicant, isUsPerson);
  const missingCountries = neededCountries.filter((code) => !givenInputs.some(({ country }) => country === code));
  const taxInputs = [...givenInputs, ...rowsBeside(givenInputs, missingCountries)];
  const [validationError, setValidationError] = useState<string>();
  const [selection, setSelection] = useState<{ country: string; place: string }>();

  const selectedPlaceOfBirth = selection?.country === countryOfBirth ? selection.place : undefined;
  const isCountryOfBirthCityState = checkIfCountryOfBirthIsCityState(countryOfBirth);
  const recordedPlace = countryOfBirth === recorded.countryOfBirth ? recorded.placeOfBirth : null;
  const isPlaceOfBirthRequired = checkIfPlaceOfBirthIsRequired({
    placeOfBirth: recordedPlace,
    hasMoreThanOneTaxInput: taxInputs.length > 1,
  });
  const place = { isPlaceOfBirthRequired, isCountryOfBirthCityState, selectedPlaceOfBirth, countryOfBirth };
  const isValid =
    checkIfPlaceOfBirthIsValid(place) &&
    taxInputs.every(
      ({ country, taxId, reason }) => country !== '' && !hasNonEnglishCharacters(`${taxId ?? ''}${reason ?? ''}`),
    );
  // Another country that was sent meanwhile has made the bank forget the place on record.
  const placeOfBirth = getPlaceOfBirthBeforeSubmit(place) ?? recordedPlace ?? undefined;

  return {
    taxInputs,
    neededCountries,
    validationError,
    countryOfBirth,
    selectedPlaceOfBirth,
    asksPlaceOfBirth: isPlaceOfBirthRequired && !isCountryOfBirthCityState,
    answer: isValid ? { taxInfo: taxInputs, placeOfBirth } : undefined,
    selectPlaceOfBirth: (chosen: string) => setSelection({ country: countryOfBirth, place: chosen }),
    changeTaxInputs(inputs: TaxInput[]) {
      setTaxInputs(inputs);
      setValidationError(undefined);
    },
    /** Shows a refused tax number at its field, and throws any other failure on. */
    handleFailure(error: unknown) {
      const country = refusedCountryOf(error);
      if (!country) throw error;
      setValidationError(country);
    },
  };
}

/*
 * Keeps the editable rows of the tax residency form and turns a row back into the record that the
 * bank takes. Records become rows once, when the form is first rendered; from then on the rows
 * live in local state and the caller changes them through `setTaxInputs`.
 */
import { useState } from 'react';
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import { emptyStringAsNull } from '#/components/strings/emptyStringAsNull';
import type { TaxInfoRecord } from '#/components/taxResidency/taxInfo';

export type TaxInput = {
  key: number;
  inputSelectedCountry: string;
  inputTaxIdValue: string | null;
  inputProvidedByCustomer: boolean | null;
  inputReason: string | null;
  taxIdErrorMessage: string;
};

export const emptyPostOnboardingTaxInput: TaxInput = {
  key: 0,
  inputSelectedCountry: '',
  inputTaxIdValue: null,
  inputProvidedByCustomer: true,
  inputReason: null,
  taxIdErrorMessage: '',
};

/** One row for each tax residency beside the home country's. */
export function usePostOnboardingTaxInputs(
  records: readonly TaxInfoRecord[],
  homeCountry: string = CountryIsoAlpha2Codes.HONG_KONG,
) {
  // The initialiser runs on the first render only, so later changes to `records` don't reach the
  // rows. Filtering comes before numbering: with Hong Kong as home, the records HK, GB and US give
  // GB the key 0 and US the key 1.
  const [additionalTaxInputs, setTaxInputs] = useState(() =>
    records
      .filter(({ country }) => country !== homeCountry)
      .map(
        ({ country, taxId, providedByCustomer, reason }, key): TaxInput => ({
          ...emptyPostOnboardingTaxInput,
          key,
          inputSelectedCountry: country,
          inputTaxIdValue: taxId,
          inputProvidedByCustomer: providedByCustomer,
          inputReason: reason,
        }),
      ),
  );

  // True when there are no rows. A row without a number passes, as long as it has a country and no
  // error message.
  const areInputsValid = additionalTaxInputs.every((row) => row.inputSelectedCountry && !row.taxIdErrorMessage);
  return { additionalTaxInputs, setTaxInputs, areInputsValid };
}

/** A tax number makes the reason for having none untrue. */
export function toTaxRecord(row: TaxInput): TaxInfoRecord {
  const taxId = emptyStringAsNull(row.inputTaxIdValue);
  return {
    country: row.inputSelectedCountry,
    taxId,
    reason: taxId ? null : emptyStringAsNull(row.inputReason),
    providedByCustomer: row.inputProvidedByCustomer,
  };
}

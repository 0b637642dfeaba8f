/*
 * Keeps the rows that `NationalityInput` edits and derives from them the plain codes and whether
 * each row has a country. The argument seeds the first render only; later changes to it have no
 * effect.
 */
import { useState } from 'react';

/** `countryCode` is empty until a country is chosen. */
export type NationalityInputValue = { key: number; countryCode: string; canRemoveInput: boolean };

export function useNationalityInputState(nationalities?: readonly string[] | null) {
  // Null or an empty list gives one blank row that cannot be removed.
  const [nationalityInputValues, setNationalityInputValues] = useState((): NationalityInputValue[] =>
    (nationalities?.length ? nationalities : ['']).map((countryCode, index) => ({
      key: index,
      countryCode,
      canRemoveInput: index > 0,
    })),
  );

  return {
    nationalityInputValues,
    setNationalityInputValues,
    nationalities: nationalityInputValues.map(({ countryCode }) => countryCode),
    isNationalityInputValid: nationalityInputValues.every(({ countryCode }) => countryCode !== ''),
  };
}

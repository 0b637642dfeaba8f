/*
 * Offers the store's occupation sectors in a drawer with fuzzy search, labelled with their
 * translated names. The key passed on is the sector code, while the name serves as the text beside
 * it.
 */
import { useMemo } from 'react';
import { FuzzyAutocompleteDrawer } from '#/components/autocompleteDrawer/FuzzyAutocompleteDrawer';
import type { KeyedInputProps } from '#/components/drawerOptionsInput/KeyedOptionsInput';
import { useTypedSelector } from '#/core/state/hooks';
import { OccupationStringType, useOccupationTranslation } from './useOccupationTranslation';

const MAX_MATCHES = 3;

export function OccupationSectorInput({ value, ...field }: Omit<KeyedInputProps<string>, 'drawerTitle'>) {
  const sectors = useTypedSelector((state) => state.referenceData.occupationSectors);
  const translate = useOccupationTranslation();
  // `map` makes a new array, so the in-place `sort` leaves the store's list untouched. The order
  // follows the translated names and is worked out again when the language changes.
  const options = useMemo(
    () =>
      sectors
        .map(({ sectorCode }) => ({ key: sectorCode, infoText: translate(OccupationStringType.Sector, sectorCode) }))
        .sort((a, b) => (a.infoText < b.infoText ? -1 : 1)),
    [sectors, translate],
  );

  return (
    <FuzzyAutocompleteDrawer
      {...field}
      options={options}
      selectedKey={value}
      maxFilteredListSize={MAX_MATCHES}
      minInputLength={1}
    />
  );
}

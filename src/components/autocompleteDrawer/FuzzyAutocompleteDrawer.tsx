/*
 * Connects the drawer to a fuzzy search over a full list that the owner passes in. `useFuse`
 * narrows the options, each opening calls `refetch`, and waiting for either shows as loading.
 */
import { useGetReferenceDataFromService } from '#/core/referenceData/useGetReferenceDataFromService';
import { AutocompleteDrawer, type AutocompleteDrawerProps, type AutocompleteOption } from './AutocompleteDrawer';
import { useFuse } from './useFuse';

type Props = Pick<AutocompleteDrawerProps<AutocompleteOption>, 'options' | 'placeholder' | 'isDisabled' | 'testID'> & {
  selectedKey?: string | null;
  onChange: (key: string) => void;
  maxFilteredListSize: number;
  minInputLength: number;
};

/** Picks from one of the bank's reference lists. */
export function FuzzyAutocompleteDrawer({
  options,
  selectedKey,
  onChange,
  maxFilteredListSize,
  minInputLength,
  ...field
}: Props) {
  const { isLoading, refetch } = useGetReferenceDataFromService();
  // A text below the minimum gives back the whole list, so the customer can also pick without
  // typing.
  const search = useFuse({ items: options, keys: ['infoText'], maxFilteredListSize, minInputLength });
  // Looked up in the whole list and not in the matches, so the field keeps its text while a search
  // leaves that option out. A key that the list lacks counts as nothing selected.
  const selected = options.find(({ key }) => key === selectedKey);

  return (
    <AutocompleteDrawer
      {...field}
      options={search.filteredItems}
      onSearchInputChange={search.onSearchInputChange}
      minInputLength={minInputLength}
      onSelectOption={({ key }) => onChange(key)}
      selectedKey={selected?.key}
      selectedOptionText={selected?.infoText ?? ''}
      isSelected={selected !== undefined}
      isLoading={isLoading || search.isSearching}
      onOpen={refetch}
    />
  );
}

import { AutocompleteDrawer, type AutocompleteOption } from '#/components/autocompleteDrawer/AutocompleteDrawer';
import { useSuggestionSearch } from '#/components/autocompleteDrawer/useSuggestionSearch';
import type { AutocompleteV2Filter } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { AddressSuggestion } from '../addressForm';
import { getAddressAutocompleteV2, mapAddressOption } from './addressSearch';
import { useDistricts } from './useDistricts';
import '#/components/autocompleteDrawer/texts';
import '../texts';

type Props = {
  filters: AutocompleteV2Filter[];
  selectedKey: string;
  selectedText: string;
  onSelect: (suggestion: AddressSuggestion) => void;
  onEnterManually: () => void;
  isDisabled?: boolean;
};

/** Searches the bank's list of buildings. Its last row is the way out for an address that the list lacks. */
export function AddressAutocompleteDrawerV2({ filters, selectedText, onSelect, onEnterManually, ...field }: Props) {
  const t = useTranslation();
  const { nameDistrict } = useDistricts();
  const search = useSuggestionSearch((text) => getAddressAutocompleteV2(text, filters));

  const found = search.errorCode ? [] : search.options.map((suggestion) => mapAddressOption(suggestion, nameDistrict));
  const wayOut: AutocompleteOption<AddressSuggestion> = {
    key: 'manual',
    infoText: t(search.errorCode ? 'common.autocomplete.searchFailed' : 'common.addressGroup.notListed'),
    additionalText: t('common.addressGroup.enterManually'),
  };

  return (
    <AutocompleteDrawer
      {...field}
      placeholder={t('common.addressGroup.search')}
      options={search.text ? [...found, wayOut] : []}
      onSearchInputChange={search.onSearchInputChange}
      onSelectOption={({ data }) => (data ? onSelect(data) : onEnterManually())}
      selectedOptionText={selectedText}
      isLoading={search.isLoading}
      shouldAutoFocus
    />
  );
}

import { useState } from 'react';
import { AutocompleteDrawer } from '#/components/autocompleteDrawer/AutocompleteDrawer';
import { searchByText } from '#/components/strings/searchByText';
import { useCountryCodeToCountryMap, useSuggestedCountryList } from '#/core/referenceData/countries';
import { useGetReferenceDataFromService } from '#/core/referenceData/useGetReferenceDataFromService';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocaleForCountryList } from '#/core/texts/useLocaleForCountryList';

const MAX_DISPLAYED_LENGTH = 28;

type Props = {
  placeholder: string;
  selectedCountryCode?: string | null;
  onSelectCountry: (countryCode: string) => void;
  truncateDisplayedValue?: boolean;
  useTranslatedCountryList?: boolean;
  /** Countries that other fields of the form have taken. */
  excludedCountryCodes?: readonly string[];
  isDisabled?: boolean;
  errorMessage?: string;
  testID?: string;
};

const truncate = (name: string) =>
  name.length > MAX_DISPLAYED_LENGTH ? `${name.slice(0, MAX_DISPLAYED_LENGTH - 1).trimEnd()}…` : name;

/** Finds a country by its name in either language, or by its code. */
export function CountryAutocompleteDrawer({
  selectedCountryCode,
  onSelectCountry,
  truncateDisplayedValue,
  useTranslatedCountryList: isTranslated = false,
  excludedCountryCodes = [],
  ...field
}: Props) {
  const { isLoading, refetch } = useGetReferenceDataFromService();
  const locale = useLocaleForCountryList(isTranslated);
  const names = useCountryCodeToCountryMap(locale);
  const englishNames = useCountryCodeToCountryMap(SupportedLanguages.En);
  const chineseNames = useCountryCodeToCountryMap(SupportedLanguages.ZhHant);
  const suggested = useSuggestedCountryList({ locale }).map(({ isoAlpha2Code }) => isoAlpha2Code);
  const [searchText, setSearchText] = useState('');

  const nameOf = (code: string) => names[code] ?? code;
  const { compare } = new Intl.Collator(locale);
  const sorted = Object.keys(names).sort((a, b) => compare(nameOf(a), nameOf(b)));
  const options = [...new Set([...suggested, ...sorted])]
    .filter((code) => code === selectedCountryCode || !excludedCountryCodes.includes(code))
    .map((key) => ({ key, infoText: nameOf(key) }));
  const selectedName = selectedCountryCode ? nameOf(selectedCountryCode) : '';

  return (
    <AutocompleteDrawer
      {...field}
      options={searchByText(
        options,
        searchText,
        ({ key, infoText }) => `${infoText} ${englishNames[key]} ${chineseNames[key]} ${key}`,
      )}
      onSearchInputChange={setSearchText}
      onSelectOption={({ key }) => onSelectCountry(key)}
      onOpen={refetch}
      selectedKey={selectedCountryCode ?? undefined}
      selectedOptionText={truncateDisplayedValue ? truncate(selectedName) : selectedName}
      isLoading={isLoading}
    />
  );
}

import { useEffect, useState } from 'react';
import { OptionRow } from '#/components/drawerOptionsInput/OptionRow';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { searchByText } from '#/components/strings/searchByText';
import {
  type LocalizedCountry,
  useCountryCodeToCountryMap,
  useCountryListWithDialCodes,
  useSuggestedCountryList,
} from '#/core/referenceData/countries';
import { getReferenceDataFromService } from '#/core/referenceData/getReferenceDataFromService';
import { useTypedDispatch } from '#/core/state/hooks';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { ResultsListDrawer } from '#/designKit/drawer/ResultsListDrawer';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import './texts';

type Props = {
  isVisible: boolean;
  selectedCode: string;
  /** Tells apart the countries that share a dialling code. */
  selectedCodeISO2?: string;
  onSelect: (country: LocalizedCountry) => void;
  onDismiss: () => void;
  afterDismiss?: () => void;
};

export function CountryCodeDrawer({ selectedCode, selectedCodeISO2, onSelect, ...drawer }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const locale = useLocale();
  const suggested = useSuggestedCountryList({ locale });
  const all = useCountryListWithDialCodes(locale);
  const englishNames = useCountryCodeToCountryMap(SupportedLanguages.En);
  const [searchText, setSearchText] = useFreshOnOpening(drawer.isVisible, '');

  const isMissing = all.length === 0;
  const [hasTriedLoading, setHasTriedLoading] = useState(false);
  useEffect(() => {
    if (!drawer.isVisible || !isMissing || hasTriedLoading) return;
    Promise.allSettled([dispatch(getReferenceDataFromService())]).then(() => setHasTriedLoading(true));
  }, [drawer.isVisible, isMissing, hasTriedLoading, dispatch]);

  const countries = [
    ...suggested,
    ...all.filter((country) => !suggested.some(({ isoAlpha2Code }) => isoAlpha2Code === country.isoAlpha2Code)),
  ];
  const query = searchText.replace(/^\s*(?=\d)/, '+');
  const results = searchByText(
    countries,
    query,
    ({ name, isoAlpha2Code, dialCode }) => `${name} ${englishNames[isoAlpha2Code]} ${isoAlpha2Code} ${dialCode}`,
  );

  return (
    <ResultsListDrawer
      {...drawer}
      title={t('common.phone.countryCode')}
      searchPlaceholder={t('common.phone.search')}
      searchText={searchText}
      onChangeSearchText={setSearchText}
      isLoading={isMissing && !hasTriedLoading}
      emptyComponent={
        isMissing ? <ErrorBlock imageSize="MODULE" onRetryPress={() => setHasTriedLoading(false)} /> : undefined
      }
      results={results}
      keyExtractor={({ isoAlpha2Code }) => isoAlpha2Code}
      renderItem={({ item }) => (
        <OptionRow
          title={item.name}
          detail={item.dialCode}
          isSelected={selectedCodeISO2 ? item.isoAlpha2Code === selectedCodeISO2 : item.dialCode === selectedCode}
          onPress={() => onSelect(item)}
        />
      )}
    />
  );
}

import { useMemo } from 'react';
import { FuzzyAutocompleteDrawer } from '#/components/autocompleteDrawer/FuzzyAutocompleteDrawer';
import { MIN_AUTOCOMPLETE_INPUT_LENGTH } from '#/components/autocompleteDrawer/useSuggestionSearch';
import { chinaProvincesSelector } from '#/core/referenceData/referenceDataSlice';
import { chinaCitiesSelector } from '#/core/referenceData/selectors';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import '../texts';

const MAX_MATCHES = 20;

type Place = { key: string; displayName: { en: string; zhHant: string } };
type Props = { selectedProvince?: string; onChange: (key: string) => void; isDisabled?: boolean };
type PlaceDrawerProps = Omit<Props, 'selectedProvince'> & {
  places: readonly Place[];
  placeholder: string;
  selectedKey?: string;
};

function PlaceDrawer({ places, ...drawer }: PlaceDrawerProps) {
  const options = useMemo(
    () =>
      places
        .map(({ key, displayName: { en, zhHant } }) => ({ key, infoText: `${en} (${zhHant})` }))
        .sort((a, b) => (a.key < b.key ? -1 : 1)),
    [places],
  );
  return (
    <FuzzyAutocompleteDrawer
      {...drawer}
      options={options}
      maxFilteredListSize={MAX_MATCHES}
      minInputLength={MIN_AUTOCOMPLETE_INPUT_LENGTH}
    />
  );
}

export function ChinaProvinceAutocompleteDrawer({ selectedProvince, ...drawer }: Props) {
  const t = useTranslation();
  const provinces = useTypedSelector(chinaProvincesSelector);
  return (
    <PlaceDrawer
      {...drawer}
      places={provinces}
      placeholder={t('common.placeholders.province')}
      selectedKey={selectedProvince}
    />
  );
}

export function ChinaCityAutocompleteDrawer({
  selectedProvince,
  selectedCity,
  ...drawer
}: Props & { selectedCity?: string }) {
  const t = useTranslation();
  const cities = useTypedSelector((state) => chinaCitiesSelector(state, selectedProvince));
  return (
    <PlaceDrawer {...drawer} places={cities} placeholder={t('common.placeholders.city')} selectedKey={selectedCity} />
  );
}

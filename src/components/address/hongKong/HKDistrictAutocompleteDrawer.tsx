import { AutocompleteDrawer } from '#/components/autocompleteDrawer/AutocompleteDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import type { DistrictData } from '../addressForm';
import { formatDistrictData } from '../addressLines';
import { useDistricts } from './useDistricts';
import '../texts';

type Props = { selectedSubdistrict: string; onChange: (district: DistrictData) => void; isDisabled?: boolean };

export function HKDistrictAutocompleteDrawer({ selectedSubdistrict, onChange, isDisabled }: Props) {
  const t = useTranslation();
  const { districts, isLoading, refetch } = useDistricts();
  const selected = districts.find(({ keys }) => keys.subdistrict === selectedSubdistrict);

  return (
    <AutocompleteDrawer
      placeholder={t('common.placeholders.district')}
      options={districts.map(({ keys, names }) => ({
        key: keys.subdistrict,
        infoText: names.subdistrict,
        additionalText: formatDistrictData({ ...names, subdistrict: null }),
        data: keys,
      }))}
      onSelectOption={({ data }) => onChange(data)}
      onOpen={refetch}
      selectedKey={selectedSubdistrict}
      selectedOptionText={selected && formatDistrictData({ ...selected.names, district: null })}
      isLoading={isLoading}
      isDisabled={isDisabled}
    />
  );
}

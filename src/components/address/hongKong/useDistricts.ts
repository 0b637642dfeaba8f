/*
 * Pairs the keys of each subdistrict row in the store with its names in one language, and offers a
 * lookup from the one to the other. The rows come from the store, while the loading flag and
 * `refetch` come from the reference data hook.
 */
import { selectSubdistrictRows, translateSubdistrictList } from '#/core/referenceData/districts';
import { useGetReferenceDataFromService } from '#/core/referenceData/useGetReferenceDataFromService';
import { useTypedSelector } from '#/core/state/hooks';
import type { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import type { DistrictData } from '../addressForm';

/** Every subdistrict of Hong Kong, by its keys and by its names: in the app's language, unless another is given. */
export function useDistricts(language?: SupportedLanguages) {
  const locale = useLocale();
  const { isLoading, refetch } = useGetReferenceDataFromService();
  const rows = translateSubdistrictList(useTypedSelector(selectSubdistrictRows), language ?? locale);
  const districts = rows.map((row) => ({
    keys: { region: row.areaKey, district: row.districtKey, subdistrict: row.subdistrictKey },
    names: { region: row.areaName, district: row.districtName, subdistrict: row.subdistrictName },
  }));
  // Only the subdistrict key is compared. If no row has it, for instance while the list is still
  // empty, the keys come back unchanged, so callers get a value either way.
  const nameDistrict = (keys: DistrictData): DistrictData =>
    districts.find((listed) => listed.keys.subdistrict === keys.subdistrict)?.names ?? keys;

  return { districts, nameDistrict, isLoading, refetch };
}

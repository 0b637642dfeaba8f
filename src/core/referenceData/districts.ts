/*
 * Flattens the stored Hong Kong districts into one row per subdistrict, with names in both
 * languages, and groups such rows into areas. `selectSubdistrictRows` joins the districts with the
 * content strings and sorts them. `translateSubdistrictList` then picks one language, and
 * `selectAreas` collects the subdistricts under their area. The order of the rows carries through
 * both later steps.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { SupportedLanguages } from '#/core/texts/languages';
import { selectArgument } from './referenceDataSlice';

type Level = 'area' | 'district' | 'subdistrict';

/**
 * The template gives nine fields: a key, an English and a Chinese name for each of the three
 * levels.
 */
export type SubdistrictRow = Record<`${Level}${'Key' | 'NameEnglish' | 'NameChinese'}`, string>;
type LocalizedSubdistrict = Record<`${Level}${'Key' | 'Name'}`, string>;

type SubdistrictArea = {
  areaKey: string;
  areaName: string;
  subdistricts: { subdistrictKey: string; subdistrictName: string }[];
};

/** One row for each subdistrict of Hong Kong, by key. A name that the content strings lack is its key. */
export const selectSubdistrictRows = createSelector(
  [(state: RootState) => state.referenceData.hongKongDistricts, (state: RootState) => state.app.appStrings],
  (districts, appStrings): SubdistrictRow[] => {
    // The strings are looked up by the key in lower case: level 'area' with key KLN reads
    // `district.areaName.kln`. The fallback is the key as it came.
    const nameIn = (locale: SupportedLanguages) => (level: Level, key: string) =>
      appStrings[`district.${level}Name.${key.toLowerCase()}`]?.[locale] ?? key;
    const english = nameIn(SupportedLanguages.En);
    const chinese = nameIn(SupportedLanguages.ZhHant);

    // `flatMap` makes a new array, so sorting it in place leaves the store alone. The comparator
    // gives 1, -1 or 0 and orders keys by code units, whatever the language.
    return districts
      .flatMap(({ area, districtKey, subdistrictKeys }) =>
        subdistrictKeys.map((subdistrictKey) => ({
          areaKey: area,
          areaNameEnglish: english('area', area),
          areaNameChinese: chinese('area', area),
          districtKey,
          districtNameEnglish: english('district', districtKey),
          districtNameChinese: chinese('district', districtKey),
          subdistrictKey,
          subdistrictNameEnglish: english('subdistrict', subdistrictKey),
          subdistrictNameChinese: chinese('subdistrict', subdistrictKey),
        })),
      )
      .sort((a, b) => Number(a.subdistrictKey > b.subdistrictKey) - Number(a.subdistrictKey < b.subdistrictKey));
  },
);

export function translateSubdistrictList(rows: readonly SubdistrictRow[], locale: SupportedLanguages) {
  // This has to match the ending of the row's fields, `areaNameChinese` for instance. A locale
  // other than ZhHant reads the English names.
  const language = locale === SupportedLanguages.ZhHant ? 'Chinese' : 'English';
  return rows.map(
    (row): LocalizedSubdistrict => ({
      areaKey: row.areaKey,
      areaName: row[`areaName${language}`],
      districtKey: row.districtKey,
      districtName: row[`districtName${language}`],
      subdistrictKey: row.subdistrictKey,
      subdistrictName: row[`subdistrictName${language}`],
    }),
  );
}

const selectAreas = createSelector([selectSubdistrictRows, selectArgument<SupportedLanguages>], (rows, locale) => {
  // A Map keeps the order of insertion, so an area stands where its first subdistrict came: with A
  // in NT and B in KLN, NT leads.
  const areas = new Map<string, SubdistrictArea>();
  for (const { areaKey, areaName, subdistrictKey, subdistrictName } of translateSubdistrictList(rows, locale)) {
    const area = areas.get(areaKey) ?? { areaKey, areaName, subdistricts: [] };
    area.subdistricts.push({ subdistrictKey, subdistrictName });
    areas.set(areaKey, area);
  }
  return { subdistrictAreaList: [...areas.values()] };
});

/** Nothing uses it yet. */
export const useSubdistrictAreaList = (locale: SupportedLanguages) =>
  useTypedSelector((state) => selectAreas(state, locale));

/*
 * Tests the hooks and selectors of the reference data, first on lists loaded from a local test
 * bank, then on a few districts and a text pair made by hand. The tests of the first group share
 * one store, which is filled once before them and which they only read.
 */
import { fetchAndCacheEntries } from '#/core/content/fetchAndCacheEntries';
import { bindAs } from '#testing/bindAs';
import { createTestStore } from '#testing/createTestStore';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import {
  useCountryCodeToCountryMap,
  useCountryCodeToCountryNameAutoLocale,
  useCountryListWithDialCodes,
  useSuggestedCountryList,
} from './countries';
import { selectSubdistrictRows, useSubdistrictAreaList } from './districts';
import { getReferenceDataFromService } from './getReferenceDataFromService';
import { getLocalized, getLocalizedString } from './localized';
import { setHongKongDistricts } from './referenceDataSlice';
import { chinaCitiesSelector, occupationSectorToSubtypesMapSelector } from './selectors';

describe('the bank’s lists', () => {
  const bank = withLocalBank();
  let store: Awaited<ReturnType<typeof bindAs>>;

  beforeAll(async () => {
    store = await bindAs(bank, 'ada');
    // District names are looked up in the content strings, so the entries are needed as well as
    // the lists.
    await Promise.all([store.dispatch(getReferenceDataFromService()), store.dispatch(fetchAndCacheEntries())]);
  });

  test('give countries by language and code, and keep their identity between renders', async () => {
    const { result, rerender } = await renderHookWithApp(
      () => ({
        all: useCountryListWithDialCodes('en-US'),
        suggested: useSuggestedCountryList({ locale: 'zh-Hant', additionalSuggestedCountryCodes: ['HKG', 'JP', 'XX'] }),
        japan: [useCountryCodeToCountryMap('zh-Hant', 'isoAlpha3').JPN, useCountryCodeToCountryNameAutoLocale('JPN')],
      }),
      { store },
    );
    const { all, suggested, japan } = result.current;

    expect(all.length).toBeGreaterThan(230);
    // These are HK, CN, MO and JP: HKG finds Hong Kong a second time, and XX finds no country.
    expect(suggested.map(({ dialCode }) => dialCode)).toEqual(['+852', '+86', '+853', '+81']);
    // The map was asked for Chinese, while the second hook takes no language and uses the app's
    // own.
    expect(japan).toEqual(['日本', 'Japan']);
    await rerender(undefined);
    // The hook gets a new array of codes at the second render. `toBe` shows that the selector
    // still returned its earlier result.
    expect(result.current.suggested).toBe(suggested);
  });

  test('have a Chinese name for every place in Hong Kong', () => {
    const rows = selectSubdistrictRows(store.getState());
    expect(new Set(rows.map(({ districtKey }) => districtKey)).size).toBe(18);
    const names = rows.flatMap((row) => [row.areaNameChinese, row.districtNameChinese, row.subdistrictNameChinese]);
    // A name that the content lacks falls back to its key, and a capital letter gives that away.
    expect(names.filter((name) => /[A-Z]/.test(name))).toEqual([]);
  });

  test('a province without cities gives an empty list, and a sector without subtypes no entry', () => {
    const state = store.getState();
    const { chinaProvinces, occupationSectors } = state.referenceData;
    const subtypes = Object.values(occupationSectorToSubtypesMapSelector(state));

    expect(chinaCitiesSelector(state, chinaProvinces.at(-1)?.key)).toEqual(chinaProvinces.at(-1)?.cities);
    // An unknown province and no province at all both give an empty list, not `undefined`.
    expect([chinaCitiesSelector(state, 'ATLANTIS'), chinaCitiesSelector(state, undefined)]).toEqual([[], []]);
    expect(subtypes).not.toContainEqual([]);
    // Leaving out the empty sectors must not lose a subtype of the others.
    expect(subtypes.flat()).toEqual(occupationSectors.flatMap((sector) => sector.subtypes));
  });
});

test('subdistricts are sorted across districts, grouped by area, and named by key where content is missing', async () => {
  const store = createTestStore();
  // The district's own key is its subdistrict keys joined by commas, such as 'D,B'.
  const district = (area: string, ...subdistrictKeys: string[]) =>
    ({ __typename: 'HongKongDistrict', area, districtKey: subdistrictKeys.join(), subdistrictKeys }) as const;
  // KLN comes twice and its keys are out of order, so sorting within one district would not be
  // enough.
  const hongKongDistricts = [district('KLN', 'D', 'B'), district('NT', 'A'), district('KLN', 'C')];
  store.dispatch(setHongKongDistricts({ hongKongDistricts }));

  const { result } = await renderHookWithApp(() => useSubdistrictAreaList('zh-Hant'), { store });

  // Subdistrict A sorts first, so its area NT leads, though KLN was given first. The names are the
  // keys, even in Chinese.
  expect(
    result.current.subdistrictAreaList.map((area) => [
      area.areaName,
      ...area.subdistricts.map((s) => s.subdistrictName),
    ]),
  ).toEqual([
    ['NT', 'A'],
    ['KLN', 'B', 'C', 'D'],
  ]);
});

test('only one of the two look-ups falls back from an empty Chinese text', () => {
  const pair = { english: 'Japan', chinese: '' };
  // An empty text is not nullish, so `??` keeps it, while `||` goes on to the English one.
  expect([getLocalizedString('zh-Hant', pair), getLocalized('zh-Hant', pair)]).toEqual(['', 'Japan']);
});

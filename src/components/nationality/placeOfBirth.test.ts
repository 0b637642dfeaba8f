/*
 * Pins how suggested places are renamed and which place is sent on submission. The hook runs in a
 * Chinese app whose store knows only Singapore, under both its names, so an English result shows
 * that the app's language plays no part.
 */
import { setCountries } from '#/core/referenceData/referenceDataSlice';
import { setAppLocale } from '#/core/state/appSlice';
import { SupportedLanguages } from '#/core/texts/languages';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { transformGooglePlacesResults, useGetPlaceOfBirthBeforeSubmit } from './placeOfBirth';

// Only a name at the very end and in this exact case changes, so 'Hong Kong SAR' does not gain a
// second suffix.
test.each([
  ['Kowloon, Hong Kong', 'Kowloon, Hong Kong SAR'],
  ['Taipa, Macau', 'Taipa, Macao SAR'],
  ['Macao', 'Macao SAR'],
  ['Hong Kong SAR', 'Hong Kong SAR'],
  ['hong kong', 'hong kong'],
])('the place %s reads %s', (infoText, shown) => {
  expect(transformGooglePlacesResults([{ infoText }])).toEqual([{ infoText: shown }]);
});

// In Singapore the country's name replaces the chosen London; in Britain London is kept.
test.each([
  [true, 'SG', 'Singapore'],
  [true, 'GB', 'London'],
  [false, 'SG', undefined],
])(
  'in a Chinese app, a place that is required (%s) in %s is sent as %s',
  async (isPlaceOfBirthRequired, countryOfBirth, sent) => {
    const store = createTestStore();
    const names = { englishName: 'Singapore', chineseName: '新加坡' };
    store.dispatch(setAppLocale(SupportedLanguages.ZhHant));
    store.dispatch(
      setCountries({
        countries: [{ __typename: 'Country', isoAlpha2Code: 'SG', isoAlpha3Code: 'SGP', dialCode: '+65', ...names }],
      }),
    );

    const { result } = await renderHookWithApp(useGetPlaceOfBirthBeforeSubmit, { store });
    expect(result.current({ isPlaceOfBirthRequired, countryOfBirth, selectedPlaceOfBirth: 'London' })).toBe(sent);
  },
);

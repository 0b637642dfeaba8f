/*
 * Gives components the bank's countries in the language they ask for. The hooks for lists and maps
 * go through memoised selectors, so their results keep their identity while the stored countries
 * and the arguments stay the same. The selectors filter, order or index the stored list, and names
 * come from `nameOf` in each case.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import type { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { getLocalized } from './localized';
import { type Country, selectArgument } from './referenceDataSlice';

export type LocalizedCountry = { isoAlpha2Code: string; isoAlpha3Code: string; name: string; dialCode: string };

/**
 * Joined with `Code` it names a field of a country: 'isoAlpha3' reads `isoAlpha3Code`.
 */
type CodeField = 'isoAlpha2' | 'isoAlpha3';

/** Where most customers come from. */
const SUGGESTED_COUNTRY_CODES = ['HK', 'CN', 'MO'];

const selectCountries = (state: RootState) => state.referenceData.countries;

const hasCode = (country: Country, code: string) => country.isoAlpha2Code === code || country.isoAlpha3Code === code;

/**
 * Falls back to the English name where the Chinese one is missing or empty.
 */
const nameOf = (country: Country, locale: SupportedLanguages) =>
  getLocalized(locale, { english: country.englishName, chinese: country.chineseName });

function localize(country: Country, locale: SupportedLanguages): LocalizedCountry {
  const { isoAlpha2Code, isoAlpha3Code, dialCode } = country;
  return { isoAlpha2Code, isoAlpha3Code, dialCode, name: nameOf(country, locale) };
}

const selectCountriesWithDialCodes = createSelector(
  [selectCountries, selectArgument<SupportedLanguages>],
  (countries, locale) => {
    // Compares names by the rules of the language instead of by code units. One collator serves
    // the whole sort.
    const { compare } = new Intl.Collator(locale);
    // `filter` and `map` make new arrays, so the sort in place does not touch the list in the
    // store.
    return countries
      .filter((country) => country.dialCode)
      .map((country) => localize(country, locale))
      .sort((a, b) => compare(a.name, b.name));
  },
);

export const useCountryListWithDialCodes = (locale: SupportedLanguages): LocalizedCountry[] =>
  useTypedSelector((state) => selectCountriesWithDialCodes(state, locale));

const selectAllCountries = createSelector([selectCountries, selectArgument<SupportedLanguages>], (countries, locale) =>
  countries.map((country) => localize(country, locale)),
);

export const useFullCountryList = (locale: SupportedLanguages): LocalizedCountry[] =>
  useTypedSelector((state) => selectAllCountries(state, locale));

// The codes come as one text, so that a list written anew at each render still finds the same result.
const selectCountriesByCodes = createSelector(
  [selectCountries, selectArgument<SupportedLanguages>, (_state: RootState, _locale: string, codes: string) => codes],
  (countries, locale, codes) => {
    // The result follows the order of the codes, not that of the store. A code that no country has
    // adds nothing, because `flatMap` drops the empty array.
    const found = codes.split(',').flatMap((code) => countries.find((country) => hasCode(country, code)) ?? []);
    // Two codes of one country find the same object, so the set keeps it once, at its first place:
    // HK, CN, MO, HKG, JP gives four countries. This has to come before `localize`, which makes a
    // new object each time.
    return [...new Set(found)].map((country) => localize(country, locale));
  },
);

type Suggestions = { locale: SupportedLanguages; additionalSuggestedCountryCodes?: readonly string[] };

export function useSuggestedCountryList({ locale, additionalSuggestedCountryCodes = [] }: Suggestions) {
  // The suggested codes stay in front, and the additional ones follow in the order given.
  const codes = [...SUGGESTED_COUNTRY_CODES, ...additionalSuggestedCountryCodes].join(',');
  return useTypedSelector((state) => selectCountriesByCodes(state, locale, codes));
}

/**
 * Maps each code to a name: with 'isoAlpha3' and English, JPN leads to Japan.
 */
const selectNamesByCode = createSelector(
  [
    selectCountries,
    selectArgument<SupportedLanguages>,
    (_state: RootState, _locale: string, field: CodeField) => field,
  ],
  (countries, locale, field): Readonly<Record<string, string>> =>
    Object.fromEntries(countries.map((country) => [country[`${field}Code`], nameOf(country, locale)])),
);

export const useCountryCodeToCountryMap = (locale: SupportedLanguages, field: CodeField = 'isoAlpha2') =>
  useTypedSelector((state) => selectNamesByCode(state, locale, field));

/** Takes a code of two or of three letters. Nothing uses it yet. */
export function useCountryCodeToCountryNameAutoLocale(code: string): string | undefined {
  const locale = useLocale();
  const country = useTypedSelector((state) => selectCountries(state).find((listed) => hasCode(listed, code)));
  return country && nameOf(country, locale);
}

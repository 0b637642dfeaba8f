/*
 * Builds the entries of a country filter and picks the one a customer starts with. Offers carry
 * three-letter codes, so these are what a selection consists of, with one extra key that stands
 * for no filter. The location is asked for when the caller stops skipping, and the answer is
 * matched against the countries that have offers.
 */
import { useEffect, useState } from 'react';
import { type LocalizedCountry, useFullCountryList } from '#/core/referenceData/countries';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCustomerIpGeoQuery } from '../offers.generated';
import '../texts';

export const EVERYWHERE_KEY = 'EVERYWHERE';
export const ISO_ALPHA_2_HK = 'HK';
export const ISO_ALPHA_3_HK = 'HKG';

/** What the filter offers: everywhere, Hong Kong, and the other countries by name. */
export function useCountryItems(countryCodes: readonly string[]): LocalizedCountry[] {
  const t = useTranslation();
  const countries = useFullCountryList(useLocale());
  const everywhere = {
    isoAlpha2Code: EVERYWHERE_KEY,
    isoAlpha3Code: EVERYWHERE_KEY,
    name: t('discover.rewards.hub.kivPicksOffers.country.Everywhere'),
    dialCode: '',
  };
  // The compare getter returns a function bound to its collator, so it still works when taken out
  // like this.
  const { compare } = new Intl.Collator();
  const isHome = ({ isoAlpha3Code }: LocalizedCountry) => isoAlpha3Code === ISO_ALPHA_3_HK;
  // A code that the country list lacks is dropped, because flatMap flattens the empty array away.
  // If a is Hong Kong and b is not, the first term is 0 - 1 = -1 and a goes first; otherwise a 0
  // leaves the order to the names.
  const found = countryCodes
    .flatMap((code) => countries.find(({ isoAlpha3Code }) => isoAlpha3Code === code) ?? [])
    .sort((a, b) => Number(isHome(b)) - Number(isHome(a)) || compare(a.name, b.name));
  return [everywhere, ...found];
}

/** At home a customer starts with all countries, and abroad with the one they are in. */
export function getFirstCountry(location: string | null | undefined, countries: readonly LocalizedCountry[]): string {
  // The location may come as a two-letter or three-letter code. One that is missing is treated
  // like home.
  if (!location || location === ISO_ALPHA_2_HK || location === ISO_ALPHA_3_HK) return EVERYWHERE_KEY;
  const here = countries.find((country) => [country.isoAlpha2Code, country.isoAlpha3Code].includes(location));
  // 'JP' gives 'JPN', the form that offers are filtered by. A country without offers gives
  // everywhere, so the customer does not start with an empty list.
  return here?.isoAlpha3Code ?? EVERYWHERE_KEY;
}

/** Chooses the first country once. The choice after that is the customer's. */
export function useAutoFilterCountry(
  countries: readonly LocalizedCountry[],
  selectCountry: (code: string) => void,
  skip: boolean,
) {
  const { data, loading } = useCustomerIpGeoQuery({ skip });
  const [isAutoFiltered, setIsAutoFiltered] = useState(false);

  useEffect(() => {
    // The flag keeps this to one choice even though the effect runs again whenever the countries
    // array is a new one. If the location could not be found, data is undefined and everywhere is
    // chosen.
    if (skip || loading || isAutoFiltered) return;
    setIsAutoFiltered(true);
    selectCountry(getFirstCountry(data?.customerGeolocation?.country, countries));
  }, [skip, loading, isAutoFiltered, data, countries, selectCountry]);

  return { isAutoFiltered, isLoading: loading };
}

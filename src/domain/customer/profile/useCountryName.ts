import { useCountryCodeToCountryMap } from '#/core/referenceData/countries';
import { useEnsureReferenceData } from '#/core/referenceData/useEnsureReferenceData';
import { useLocale } from '#/core/texts/useLocale';

/** The code itself until the bank's list is there. */
export function useCountryName() {
  useEnsureReferenceData();
  const names = useCountryCodeToCountryMap(useLocale());
  return (code: string) => names[code] ?? code;
}

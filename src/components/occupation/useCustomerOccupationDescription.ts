/*
 * Turns a stored occupation into lines of text to show. Codes pass through the translations, the
 * year ranges and the country names, while free text is taken as it is. Empty entries are filtered
 * out at the end, so the order of the lines is fixed but their number is not.
 */
import { amountWithCurrency } from '#/components/numbers/money';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useCountryCodeToCountryMap } from '#/core/referenceData/countries';
import { useLocale } from '#/core/texts/useLocale';
import type { StoredOccupation } from './occupationRules';
import { useOccupationStrings } from './useOccupationTranslation';
import { useYearRangeTranslationMap } from './useYearRangeTranslationMap';

/**
 * A currency passed in wins over the stored one, and HKD is used when there is neither. A missing
 * occupation is read as one without any details.
 */
export function useCustomerOccupationDescription(stored: StoredOccupation | null | undefined, currency?: CurrencyCode) {
  const occupation = stored ?? {};
  const { getStatusText, getSectorText, getSubtypeText } = useOccupationStrings(occupation);
  const yearRanges = useYearRangeTranslationMap();
  const countryNames = useCountryCodeToCountryMap(useLocale());
  // An empty location passes through for the filter to drop. A code that the map does not know is
  // shown as the code.
  const placeOf = (location?: string | null) => location && (countryNames[location] ?? location);

  const getOccupationDescriptionLines = () =>
    [
      getStatusText(),
      getSectorText(),
      getSubtypeText(),
      occupation.jobTitle,
      placeOf(occupation.employmentLocation),
      occupation.totalYearsOfWorkExperience && yearRanges[occupation.totalYearsOfWorkExperience],
      occupation.companyOrEmployer,
      amountWithCurrency(
        occupation.avgMonthlyIncome,
        currency ?? occupation.avgMonthlyIncomeCurrency ?? CurrencyCode.HKD,
      ),
      placeOf(occupation.studyLocation),
      occupation.schoolName,
      occupation.targetedGraduationYear?.toString(),
    ].filter(isNonEmptyString);

  return { getOccupationDescriptionLines, getOccupationDescription: () => getOccupationDescriptionLines().join('\n') };
}

/*
 * Turns stored tax residencies into complete records, puts an edited one back into a list, and
 * picks the label for the number field. Country is the key throughout, and missing values become
 * null on parsing.
 */
import { CountryIsoAlpha2Codes } from '#/components/address/CountryIsoAlpha2Codes';
import type { TextKey } from '#/core/texts/defineTexts';
import './texts';

export type OnboardingTaxInfo = { country: string; taxId: string | null };
export type TaxInfoRecord = OnboardingTaxInfo & { providedByCustomer: boolean | null; reason: string | null };

type Stored = Pick<TaxInfoRecord, 'country'> & Partial<TaxInfoRecord>;
type StoredList = readonly Stored[] | null | undefined;

export const parseOnboardingTaxInfo = (list: StoredList): OnboardingTaxInfo[] =>
  (list ?? []).map(({ country, taxId }) => ({ country, taxId: taxId || null }));

/**
 * `||` turns an empty string into null, but `providedByCustomer` needs `??`, or a stored false
 * would be lost.
 */
export const parseTaxInfo = (list: StoredList): TaxInfoRecord[] =>
  (list ?? []).map(({ country, taxId, providedByCustomer, reason }) => ({
    country,
    taxId: taxId || null,
    providedByCustomer: providedByCustomer ?? null,
    reason: reason || null,
  }));

/** The entry takes the place of the one for the same country, or goes to the end. */
export function updateTaxInfosArray<Entry extends Stored>(list: readonly Entry[], entry: Entry): Entry[] {
  // The `??` keeps null as null and undefined as undefined. A number of spaces only ends up as an
  // empty string, not null.
  const trimmed = { ...entry, taxId: entry.taxId?.trim() ?? entry.taxId, reason: entry.reason?.trim() ?? entry.reason };
  return list.some(({ country }) => country === entry.country)
    ? list.map((listed) => (listed.country === entry.country ? trimmed : listed))
    : [...list, trimmed];
}

/**
 * No country chosen yet gets the general label too.
 */
export function getCountryToTaxIdPlaceholder(countryCode: string | null | undefined): TextKey {
  if (countryCode === CountryIsoAlpha2Codes.UNITED_STATES) return 'onboarding.tax.taxIdTitle.socialSecurityNumber';
  if (countryCode === CountryIsoAlpha2Codes.CHINA) return 'onboarding.tax.taxIdTitle.chinaTaxId';
  return 'onboarding.tax.taxIdPlaceHolder';
}

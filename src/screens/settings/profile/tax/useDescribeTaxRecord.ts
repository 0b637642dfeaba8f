/*
 * Gives a function that words one tax residency as its country and number, where a null, undefined
 * or empty number becomes the text for having none.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCountryName } from '#/domain/customer/profile/useCountryName';

export function useDescribeTaxRecord() {
  const t = useTranslation();
  const countryName = useCountryName();
  return ({ country, taxId }: { country: string; taxId?: string | null }) =>
    t('settings.tax.record', { country: countryName(country), taxId: taxId || t('settings.tax.noNumber') });
}

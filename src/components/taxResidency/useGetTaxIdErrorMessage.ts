/*
 * Gives a function that picks the error under a tax number, or an empty string for none. A refusal
 * by the bank goes before the check of the characters.
 */
import { hasNonEnglishCharacters } from '#/components/strings/characters';
import { useTranslation } from '#/core/texts/useTranslation';
import '#/components/strings/texts';
import './texts';

/** `validationError` is the country whose tax number the bank has refused. */
type Entry = Partial<Record<'countryCode' | 'taxId' | 'validationError', string | null>>;

export function useGetTaxIdErrorMessage() {
  const t = useTranslation();
  return ({ countryCode, taxId, validationError }: Entry): string => {
    // Without the first test, a missing country would match a missing refusal.
    if (countryCode && validationError === countryCode) {
      return t(taxId ? 'onboarding.tax.taxIdValidationError' : 'onboarding.tax.taxIdValidationError.required');
    }
    return hasNonEnglishCharacters(taxId ?? '') ? t('common.errors.nonEnglishCharacter') : '';
  };
}

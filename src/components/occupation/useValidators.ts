import { hasNonEnglishCharacters } from '#/components/strings/characters';
import { useTranslation } from '#/core/texts/useTranslation';
import '#/components/strings/texts';

/** The bank keeps no longer name or title. */
export const MAX_NAME_LENGTH = 100;

/** Each gives its message, or the empty text for a valid value. */
export function useValidators() {
  const t = useTranslation();
  return {
    mandatoryEnglish(text: string | null | undefined): string {
      if (!text?.trim()) return t('common.errors.mandatoryInput');
      return hasNonEnglishCharacters(text.trim()) ? t('common.errors.nonEnglishCharacter') : '';
    },
    nonNegative: (value: number | undefined): string =>
      value === undefined || value < 0 ? t('common.errors.nonPositiveNumber') : '',
  };
}

import '#/components/strings/texts';
import '#/domain/payments/payees/model/texts';
import { hasAlphaCharacters, hasNonEnglishCharacters } from '#/components/strings/characters';
import type { TranslationFunction } from '#/core/texts/useTranslation';

const MIN_LETTERS = 2;
const MAX_LENGTH = 255;

/** Empty for a reason that is valid. */
export function pickReasonInputError(reason: string, translate: TranslationFunction): string {
  if (hasNonEnglishCharacters(reason)) return translate('common.errors.nonEnglishCharacter');
  if (!hasAlphaCharacters(reason, MIN_LETTERS))
    return translate('common.textInput.minCharacters', { min: String(MIN_LETTERS) });
  return reason.length > MAX_LENGTH ? translate('common.textInput.maxCharacters', { max: String(MAX_LENGTH) }) : '';
}

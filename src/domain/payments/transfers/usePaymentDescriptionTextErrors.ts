import './texts';
import { stripEmojis } from '#/components/strings/characters';
import { isLinkInText } from '#/components/strings/isLinkInText';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';

export const FPS_PAYMENT_MAX_DESCRIPTION_LENGTH = 140;

const NOT_CARRIED_BY_FPS = /[<>{}\\^`|]/;
const CARRIED_BY_RTGS = /^[a-z\d /?:().,'+-]*$/i;

type Description = { paymentIsInternal: boolean; description: string };

export function getDescriptionError(t: TranslationFunction, isFps: boolean, given: Description): string | undefined {
  const { paymentIsInternal, description } = given;
  if (!paymentIsInternal && description.length > FPS_PAYMENT_MAX_DESCRIPTION_LENGTH) {
    const maxCharacters = String(FPS_PAYMENT_MAX_DESCRIPTION_LENGTH);
    return t('payment.payment.description.lengthExceeded.error', { maxCharacters });
  }
  if (!paymentIsInternal && stripEmojis(description).length !== description.length) {
    return t('payment.payment.description.emoji.error');
  }
  if (isLinkInText(description)) return t('payment.payment.description.link.error');
  if (isFps) return NOT_CARRIED_BY_FPS.test(description) ? t('payment.payment.description.regex.error') : undefined;
  return CARRIED_BY_RTGS.test(description) ? undefined : t('payment.rtgs.description.regex.error');
}

export function usePaymentDescriptionTextErrors(isFps: boolean) {
  const t = useTranslation();
  return { getDescriptionError: (description: Description) => getDescriptionError(t, isFps, description) };
}

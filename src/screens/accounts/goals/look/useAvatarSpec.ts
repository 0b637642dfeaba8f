/*
 * Reads the largest image size from the texts, or uses 100 if that text begins with no number.
 */
import './texts';
import { leadingNumber } from '#/components/numbers/leadingNumber';
import { useTranslation } from '#/core/texts/useTranslation';

const DEFAULT_MAX_KILOBYTES = 100;

export function useAvatarSpec() {
  const t = useTranslation();
  return { maxImageSize: leadingNumber(t('accounts.avatar.maxSizeKB')) ?? DEFAULT_MAX_KILOBYTES };
}

import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { leadingNumber } from '../leadingNumber';

const DEFAULT_MAX_KILOBYTES = 100;

export function useAvatarSpec() {
  const t = useTranslation();
  return { maxImageSize: leadingNumber(t('accounts.avatar.maxSizeKB')) ?? DEFAULT_MAX_KILOBYTES };
}

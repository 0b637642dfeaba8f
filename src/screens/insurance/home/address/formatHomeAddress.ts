import type { TranslationFunction } from '#/core/texts/useTranslation';
import type { HomeInsuranceAddress } from '../journey/homeAnswers';
import '../texts';

export function formatHomeAddress(
  { flat, floor, address, district, region }: HomeInsuranceAddress,
  t: TranslationFunction,
) {
  const unit = [
    flat && t('insurance.home.address.flat', { flat }),
    floor && t('insurance.home.address.floor', { floor }),
  ];
  return [...unit, address, district, region].filter(Boolean).join(', ');
}

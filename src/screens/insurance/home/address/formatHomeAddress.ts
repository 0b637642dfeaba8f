import { joinAddress } from '#/components/address/addressLines';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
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
  return joinAddress([...unit, address, district, region].filter(isNonEmptyString));
}

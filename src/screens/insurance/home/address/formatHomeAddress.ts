import { joinAddress, labelled } from '#/components/address/addressLines';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import type { HomeInsuranceAddress } from '../journey/homeAnswers';

/** In English, as the insurer takes it and the policy shows it. */
export function formatHomeAddress({ flat, floor, address, district, region }: HomeInsuranceAddress) {
  const unit = [labelled('Flat', flat), floor && `${floor}/F`];
  return joinAddress([...unit, address, district, region].filter(isNonEmptyString));
}

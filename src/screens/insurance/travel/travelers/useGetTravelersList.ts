import { useTranslation } from '#/core/texts/useTranslation';
import { useDateRange } from '../journey/DateRangeSelectProvider';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import type { PersonalId, Traveler } from './Traveler';
import { getAgeGroupDisplayName } from './TravelerAgeGroup';
import { isTravelerTooOld } from './travelerRules';
import './texts';

export type TravelerListItem = {
  id: string;
  title: string;
  subtitle: string;
  avatarName?: string;
  isKivAccountHolder: boolean;
  personalId?: PersonalId;
  /** False for somebody whom the chosen cover does not take. */
  isValid: boolean;
};

/** The customer heads the list. */
export function useGetTravelersList(travelers: readonly Traveler[]): TravelerListItem[] {
  const t = useTranslation();
  const { firstDay } = useDateRange();
  const { isAnnualTravel } = useTravelDuration();

  const items = travelers.map((traveler) => ({
    id: traveler.id,
    title: traveler.fullName || t('insurance.travel.travelerListItem.title'),
    subtitle:
      (traveler.dateOfBirth && getAgeGroupDisplayName({ t, ageGroup: traveler.ageGroup })) ||
      t('insurance.travel.travelerListItem.subtitle'),
    avatarName: traveler.fullName,
    isKivAccountHolder: traveler.isKivAccountHolder === true,
    personalId: traveler.personalId,
    isValid: !isAnnualTravel || !isTravelerTooOld(traveler, firstDay),
  }));
  return [...items.filter((item) => item.isKivAccountHolder), ...items.filter((item) => !item.isKivAccountHolder)];
}

import { useTranslation } from '#/core/texts/useTranslation';
import { uuid } from '#/platform/crypto/random';
import { useTravelers } from '../journey/NumberOfTravelersProvider';
import { inAgeGroup, MAX_TRAVELERS } from '../travelers/Traveler';
import { TravelerAgeGroup } from '../travelers/TravelerAgeGroup';
import type { NumberOfTravelersModuleProps } from './NumberOfTravelersModule';
import { useTravelersError } from './useTravelersError';
import './texts';

const GROUPS = [TravelerAgeGroup.ADULT, TravelerAgeGroup.CHILD, TravelerAgeGroup.SENIOR];

/** `onRemove` is given whom the minus button stands for: an unnamed traveller first, else the last one named. */
export function useNumberOfTravelersModuleProps(onRemove: (id: string) => void): NumberOfTravelersModuleProps {
  const t = useTranslation();
  const { travelerDetails, addTraveler } = useTravelers();
  const error = useTravelersError();
  const freePlaces = MAX_TRAVELERS - travelerDetails.length;

  return {
    title: t('insurance.travel.numberOfTravelers.title'),
    subtitle: t('insurance.travel.numberOfTravelers.subtitle', { max: MAX_TRAVELERS }),
    error,
    travelersCounters: GROUPS.map((ageGroup) => {
      const members = inAgeGroup(travelerDetails, ageGroup);
      const leaver = members.find(({ fullName }) => !fullName) ?? members.at(-1);
      return {
        title: t(`insurance.travel.numberOfTravelers.${ageGroup}.title`),
        subtitle: t(`insurance.travel.numberOfTravelers.${ageGroup}.subtitle`),
        counter: {
          amount: members.length,
          maxAmount: members.length + freePlaces,
          onPressIncrement: () => addTraveler({ id: uuid(), ageGroup }),
          onPressDecrement: () => leaver && onRemove(leaver.id),
        },
      };
    }),
  };
}

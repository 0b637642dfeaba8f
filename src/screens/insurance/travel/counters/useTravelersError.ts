import { useTranslation } from '#/core/texts/useTranslation';
import { useTravelers } from '../journey/NumberOfTravelersProvider';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import { usePartyProblem } from '../journey/usePartyProblem';
import { isNamed } from '../travelers/Traveler';
import { TravelerAgeGroup } from '../travelers/TravelerAgeGroup';
import { MAX_ANNUAL_AGE, type PartyProblem } from '../travelers/travelerRules';
import type { TravelersError } from './TravelerErrorInfoBanner';
import './texts';

/** An error where a rule is broken, and a warning where that depends on birth dates that are still to come. */
export function useTravelersError(): TravelersError | undefined {
  const t = useTranslation();
  const { travelerDetails } = useTravelers();
  const { isAnnualTravel } = useTravelDuration();
  const problem = usePartyProblem();
  const say = (about: PartyProblem, variant: TravelersError['variant']) => ({
    errorMessage: t(`insurance.travel.partyProblem.${about}`, { age: MAX_ANNUAL_AGE }),
    variant,
  });

  if (problem) return say(problem, 'error');
  const unnamed = travelerDetails.filter((traveler) => !isNamed(traveler));
  if (isAnnualTravel && unnamed.some(({ ageGroup }) => ageGroup === TravelerAgeGroup.SENIOR))
    return say('tooOld', 'warning');
  const areAllChildren = travelerDetails.every(({ ageGroup }) => ageGroup === TravelerAgeGroup.CHILD);
  return areAllChildren && unnamed.length > 0 ? say('childAlone', 'warning') : undefined;
}

/*
 * Runs `findPartyProblem` on the travellers, with the first day of the trip and the duration type,
 * and returns its finding.
 */
import { findPartyProblem } from '../travelers/travelerRules';
import { useTravelDuration } from './TravelDurationTypeProvider';
import { useTravelFormValues } from './TravelFormValuesProvider';

export function usePartyProblem() {
  const { travelerDetails, firstDay } = useTravelFormValues();
  const { isAnnualTravel } = useTravelDuration();
  return findPartyProblem(travelerDetails, { firstDay, isAnnualTravel });
}

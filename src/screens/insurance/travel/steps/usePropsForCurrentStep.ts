import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { useJourneyGate } from '../../common/purchase/ApplicationGateProvider';
import { useTravelDuration } from '../journey/TravelDurationTypeProvider';
import { useTravelFormValues } from '../journey/TravelFormValuesProvider';
import { type TravelStep, useHandleTravelRouteMapOrder } from '../journey/useHandleTravelRouteMapOrder';
import { isNamed } from '../travelers/Traveler';
import { trackTravelersNamed, trackTripDescribed } from './trackTravelStep';
import '../texts';

export type StepOptions = { step: TravelStep; showConfirmation: () => void };

/** The footer's button, as far as it does not depend on the price. */
export function usePropsForCurrentStep({ step, showConfirmation }: StepOptions): ButtonRecord {
  const t = useTranslation();
  const gate = useJourneyGate();
  const order = useHandleTravelRouteMapOrder();
  const values = useTravelFormValues();
  const { isAnnualTravel } = useTravelDuration();
  const trip = { ...values, isAnnualTravel };

  const { prev, next: following } = order[step];
  const next = isAnnualTravel && following === 'TravelInsuranceAddOnScreen' ? undefined : following;

  function moveOn() {
    if (next) NavigationService.navigateIfNecessary(next);
    else showConfirmation();
    if (step === 'TravelInsuranceProductDetailScreen') trackTripDescribed(trip);
    if (step === 'TravelInsuranceTravelerDetailScreen') trackTravelersNamed(trip);
  }

  return {
    label: t(next ? 'common.cta.continue' : 'insurance.travel.cta.review'),
    isDisabled: gate.isChecking || (prev !== undefined && !values.travelerDetails.every(isNamed)),
    isLoading: gate.isAskingAgain,
    onPress: () => gate.pass(moveOn),
  };
}

import { useState } from 'react';
import { Directions } from '#/components/flowController/Directions';
import { NavigationService } from '#/core/navigation/NavigationService';

export const InviteCardholderStepsPosition = {
  SELECT_CONTACT: 1,
  SPENDING_LIMIT: 2,
  INVITE_NON_KIV_CUSTOMER: 2,
  LEGAL: 3,
} as const;
export type InviteCardholderSteps = keyof typeof InviteCardholderStepsPosition;

type Moves = Partial<Record<InviteCardholderSteps, InviteCardholderSteps>>;
const NEXT: Moves = { SELECT_CONTACT: 'SPENDING_LIMIT', SPENDING_LIMIT: 'LEGAL' };
const PREVIOUS: Moves = {
  SPENDING_LIMIT: 'SELECT_CONTACT',
  INVITE_NON_KIV_CUSTOMER: 'SELECT_CONTACT',
  LEGAL: 'SPENDING_LIMIT',
};

export const getHorizontalTransitionDirection = (from: InviteCardholderSteps, to: InviteCardholderSteps) =>
  InviteCardholderStepsPosition[from] > InviteCardholderStepsPosition[to] ? Directions.RIGHT : Directions.LEFT;

export function useStepPosition() {
  const [currentStep, setStep] = useState<InviteCardholderSteps>('SELECT_CONTACT');
  const previous = PREVIOUS[currentStep];
  return {
    currentStep,
    progress: InviteCardholderStepsPosition[currentStep] / InviteCardholderStepsPosition.LEGAL,
    goToNextStep: () => setStep(NEXT[currentStep] ?? currentStep),
    goToPrevStep: () => (previous ? setStep(previous) : NavigationService.goBack()),
    goToContacts: () => setStep('SELECT_CONTACT'),
    goToNonCustomer: () => setStep('INVITE_NON_KIV_CUSTOMER'),
  };
}

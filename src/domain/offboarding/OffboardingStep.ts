import { getProgress as getProgressIn } from '#/core/state/flow/getProgress';

export const OffboardingStep = {
  START_OFFBOARDING: 'START_OFFBOARDING',
  MISSING_OUT: 'MISSING_OUT',
  REASONS: 'REASONS',
  BLOCK_CARD: 'BLOCK_CARD',
  REQUIREMENTS: 'REQUIREMENTS',
  INELIGIBLE_CASHBACK: 'INELIGIBLE_CASHBACK',
  SUBMIT_OFFBOARDING: 'SUBMIT_OFFBOARDING',
} as const;
export type OffboardingStep = (typeof OffboardingStep)[keyof typeof OffboardingStep];

export const offboardingStepOrder = Object.values(OffboardingStep);

export const offboardingStepsWithBackButton: readonly OffboardingStep[] = [
  OffboardingStep.START_OFFBOARDING,
  OffboardingStep.MISSING_OUT,
  OffboardingStep.INELIGIBLE_CASHBACK,
  OffboardingStep.SUBMIT_OFFBOARDING,
];

export const getProgress = (step: OffboardingStep) => getProgressIn(step, offboardingStepOrder);

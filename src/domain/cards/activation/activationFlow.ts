import type { StepTable } from '#/core/state/flow/flowState';

export const CardActivationSteps = { INPUT_INFORMATION: 'INPUT_INFORMATION', PIN_SET: 'PIN_SET' } as const;
export type CardActivationSteps = keyof typeof CardActivationSteps;

export const approximateCardActivationStepOrder: readonly CardActivationSteps[] = ['INPUT_INFORMATION', 'PIN_SET'];

export const TransitionTypes = { OK: 'OK' } as const;
export type TransitionTypes = keyof typeof TransitionTypes;

export const cardActivationNavigationFlow: StepTable<CardActivationSteps, TransitionTypes> = {
  INPUT_INFORMATION: { on: { OK: CardActivationSteps.PIN_SET } },
  PIN_SET: {},
};

export type CardActivationState = {
  currentStep: CardActivationSteps;
  stepHistory: CardActivationSteps[];
  errorCode: string | null;
};

export const CardActivationInitialState: CardActivationState = {
  currentStep: CardActivationSteps.INPUT_INFORMATION,
  stepHistory: [],
  errorCode: null,
};

import type { AppThunk } from '#/core/state/types';
import { cardActivationNavigationFlow, type TransitionTypes } from '#/domain/cards/activation/activationFlow';
import { setActivationStep } from '#/domain/cards/cardsSlice';

export const moveToNextStep =
  (transition: TransitionTypes): AppThunk =>
  (dispatch, getState) => {
    const { currentStep } = getState().cards.activationFlowState;
    const nextStep = cardActivationNavigationFlow[currentStep]?.on?.[transition];
    if (nextStep) dispatch(setActivationStep(nextStep, currentStep));
  };

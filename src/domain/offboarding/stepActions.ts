import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { OffboardingStep, offboardingStepsWithBackButton } from './OffboardingStep';
import { type Offboarding, resetOffboardingFlow, setCurrentStep } from './offboardingSlice';

export const setNextOffboardingStep =
  (step: OffboardingStep): AppThunk =>
  (dispatch, getState) => {
    const { currentState, stateHistory } = getState().offboarding;
    // What the bank has recorded is not taken back, so the history ends at a step without a way back.
    dispatch(
      setCurrentStep(step, offboardingStepsWithBackButton.includes(step) ? [...stateHistory, currentState] : []),
    );
  };

/** Leaves the flow when there is no step to go back to. An open closure stays open. */
export const goToPreviousOffboardingStep = (): AppThunk => (dispatch, getState) => {
  const { stateHistory } = getState().offboarding;
  const previous = stateHistory.at(-1);
  if (previous) dispatch(setCurrentStep(previous, stateHistory.slice(0, -1)));
  else NavigationService.goBack();
};

export function getResumeStep({ reason, hasCardBlocked }: Partial<Offboarding>): OffboardingStep {
  if (!reason) return OffboardingStep.REASONS;
  return hasCardBlocked ? OffboardingStep.REQUIREMENTS : OffboardingStep.BLOCK_CARD;
}

const openFlow = () => NavigationService.navigateWithParams(Routes.OffboardingStack, { screen: 'Offboarding' });

export const startOffboarding = (): AppThunk => (dispatch) => {
  dispatch(resetOffboardingFlow());
  openFlow();
};

export const resumeOffboarding = (): AppThunk => (dispatch, getState) => {
  const { currentOffboarding } = getState().offboarding;
  if (!currentOffboarding) return;
  dispatch(setNextOffboardingStep(getResumeStep(currentOffboarding)));
  openFlow();
};

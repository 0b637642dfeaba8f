import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { moveToNextStateWithoutSideEffects } from '#/domain/onboarding/stateMachine';
import { saveOnboardingStateInAsyncStorage } from '#/domain/onboarding/storedPosition';
import { runStep } from '../../flow/runStep';

export const returnToFlow = () => NavigationService.popTo(Routes.SignupFlowScreen);

/**
 * Stores a step's answer. In the flow the next step follows; an edit from the review goes on with `afterEdit`.
 * A failure rejects, and leaves everything where it was.
 */
export const submitAnswer =
  <Result>(
    step: OnboardingStates,
    send: () => Promise<Result>,
    afterEdit: (result: Result) => void = () => NavigationService.goBack(),
  ): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { isInConfirmation } = getState().onboarding;
    return dispatch(
      runStep(isInConfirmation ? Object.values(OnboardingStates) : [step], async () => {
        const result = await send();
        if (!isInConfirmation) return dispatch(moveToNextStateWithoutSideEffects());
        // No move stores the steps that the edit has added or dropped.
        void dispatch(saveOnboardingStateInAsyncStorage());
        afterEdit(result);
      }),
    );
  };

import type { AppThunk, RootState } from '#/core/state/types';
import { getNextState, getStatesWithBackButton, type OnboardingTransitions, STATES_NOT_IN_HISTORY } from './journeys';
import { OnboardingStates } from './OnboardingStates';
import { setIsInConfirmation, setOnboardingState } from './onboardingSlice';
import { saveOnboardingStateInAsyncStorage } from './storedPosition';

/** The first step from `step` onward that the applicant has to take. */
export function getNextNonTransientState(step: OnboardingStates, state: RootState): OnboardingStates {
  const { journeyType, idDocumentType, skippedStates } = state.onboarding;
  if (!skippedStates.includes(step)) return step;
  const next = getNextState(journeyType, idDocumentType, step);
  return next === step ? step : getNextNonTransientState(next, state);
}

function successorIn(state: RootState, transition?: OnboardingTransitions) {
  const { journeyType, idDocumentType, currentState } = state.onboarding;
  return getNextNonTransientState(getNextState(journeyType, idDocumentType, currentState, transition), state);
}

export const setNextState =
  (transition?: OnboardingTransitions): AppThunk =>
  (dispatch, getState) => {
    const { currentState, stateHistory } = getState().onboarding;
    const next = successorIn(getState(), transition);
    if (next === currentState) return;

    const history = STATES_NOT_IN_HISTORY.includes(currentState) ? stateHistory : [...stateHistory, currentState];
    if (next === OnboardingStates.CONFIRMATION_SCREEN) dispatch(setIsInConfirmation(true));
    dispatch(setOnboardingState(next, history));
    void dispatch(saveOnboardingStateInAsyncStorage());
  };

/** What a step dispatches once the bank has its answer. */
export const moveToNextStateWithoutSideEffects = (): AppThunk => setNextState();

export function canGoBackSelector({ onboarding }: RootState): boolean {
  const { journeyType, idDocumentType, currentState, stateHistory } = onboarding;
  return stateHistory.length > 0 && getStatesWithBackButton(journeyType, idDocumentType).includes(currentState);
}

export const setPreviousState = (): AppThunk => (dispatch, getState) => {
  const { currentState, stateHistory, skippedStates } = getState().onboarding;
  if (currentState === OnboardingStates.CONFIRMATION_SCREEN) dispatch(setIsInConfirmation(false));

  // An edit on the review can have made an earlier step unnecessary.
  const history = stateHistory.filter((step) => !skippedStates.includes(step));
  const previous = history.at(-1);
  if (!previous || !canGoBackSelector(getState())) return;
  dispatch(setOnboardingState(previous, history.slice(0, -1)));
  void dispatch(saveOnboardingStateInAsyncStorage());
};

/** The history starts afresh here: neither a verified number nor a passcode is set again by going back. */
export const setNextStateAfterSubmitPassword = (): AppThunk<Promise<void>> => (dispatch, getState) => {
  dispatch(setOnboardingState(successorIn(getState()), []));
  return dispatch(saveOnboardingStateInAsyncStorage());
};

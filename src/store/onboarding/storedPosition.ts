/*
 * Writes the applicant's position to the device storage, so that an application can be resumed.
 * The thunk that follows a new passcode moves the applicant on and then saves, so the stored
 * position is the new one.
 */
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { OnboardingStates } from './OnboardingStates';
import { type OnboardingPosition, setOnboardingState } from './onboardingSlice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    ONBOARDING: true;
  }
}

export const saveOnboardingStateInAsyncStorage = (): AppThunk<Promise<void>> => (_, getState) => {
  // Picked by name, to keep the rest of the slice out of storage. A field that joins the position
  // has to be added to both lines.
  const { currentState, stateHistory, journeyType, idDocumentType, isInConfirmation } = getState().onboarding;
  const position: OnboardingPosition = { currentState, stateHistory, journeyType, idDocumentType, isInConfirmation };
  return setItem(AsyncStorageKeys.ONBOARDING, position);
};

/** The history starts afresh here: a passcode that is set cannot be set again by going back. */
export const setNextStateAfterSubmitPassword = (): AppThunk<Promise<void>> => (dispatch) => {
  // Must come before the save, which reads the position from the state and would otherwise store
  // the previous step.
  dispatch(setOnboardingState(OnboardingStates.ACCOUNT_PURPOSE, []));
  return dispatch(saveOnboardingStateInAsyncStorage());
};

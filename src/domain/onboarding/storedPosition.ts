import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import type { OnboardingPosition } from './onboardingSlice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    ONBOARDING: true;
  }
}

export const saveOnboardingStateInAsyncStorage = (): AppThunk<Promise<void>> => (_, getState) => {
  const { currentState, stateHistory, journeyType, idDocumentType, isInConfirmation, skippedStates } =
    getState().onboarding;
  const position: OnboardingPosition = {
    currentState,
    stateHistory,
    journeyType,
    idDocumentType,
    isInConfirmation,
    skippedStates,
  };
  return setItem(AsyncStorageKeys.ONBOARDING, position);
};

/** Whether this phone's customer is still filling in an application. From the review on, it may have been submitted. */
export async function hasApplicationToFinish(): Promise<boolean> {
  const position = await getItem<OnboardingPosition>(AsyncStorageKeys.ONBOARDING);
  return position !== null && !position.isInConfirmation;
}

import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { OnboardingStates } from './OnboardingStates';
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

const STEPS_BEFORE_PASSCODE: readonly OnboardingStates[] = [
  OnboardingStates.ACCOUNT_TYPE,
  OnboardingStates.NICKNAME_EMAIL_PHONE,
  OnboardingStates.NICKNAME_EMAIL_PHONE_CNID,
  OnboardingStates.PHONE_NUMBER_VERIFY,
];

/**
 * Where this phone's customer left off in their application. Before the passcode nobody can log in, so such a position
 * was left by another applicant.
 */
export async function readStoredPosition(): Promise<OnboardingPosition | null> {
  const stored = await getItem<OnboardingPosition>(AsyncStorageKeys.ONBOARDING).catch(() => null);
  return stored && !STEPS_BEFORE_PASSCODE.includes(stored.currentState) ? stored : null;
}

/** Whether this phone's customer is still filling in an application. From the review on, it may have been submitted. */
export async function hasApplicationToFinish(): Promise<boolean> {
  const position = await readStoredPosition();
  return position !== null && !position.isInConfirmation;
}

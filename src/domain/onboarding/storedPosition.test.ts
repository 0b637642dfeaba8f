import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { createTestStore } from '#testing/createTestStore';
import type { OnboardingStates } from './OnboardingStates';
import { setIsInConfirmation, setOnboardingState } from './onboardingSlice';
import { hasApplicationToFinish, saveOnboardingStateInAsyncStorage } from './storedPosition';

test('a phone without an application has none to give up', async () => {
  await setItem(AsyncStorageKeys.ONBOARDING, null);
  expect(await hasApplicationToFinish()).toBe(false);
});

// Whoever has submitted may have an account by now, which the phone must not lose. So may whoever has come after an
// applicant without a passcode.
test.each<[OnboardingStates, boolean, boolean]>([
  ['PHONE_NUMBER_VERIFY', false, false],
  ['HKID_SCAN', false, true],
  ['OCCUPATION', false, true],
  ['CONFIRMATION_SCREEN', true, false],
  ['OCCUPATION', true, false],
])('at %s, with a review: %s, the application can be given up: %s', async (step, isInConfirmation, expected) => {
  const { dispatch } = createTestStore();
  dispatch(setOnboardingState(step, []));
  dispatch(setIsInConfirmation(isInConfirmation));
  await dispatch(saveOnboardingStateInAsyncStorage());
  expect(await hasApplicationToFinish()).toBe(expected);
});

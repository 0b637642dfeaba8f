import { apolloClient } from '#/core/graphql/apolloClient';
import { setCustomerId } from '#/core/state/authSlice';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { createTestStore } from '#testing/createTestStore';
import { initializeCreatedCustomer } from './applicants';

test.each([
  ['OCCUPATION', OnboardingStates.OCCUPATION],
  ['STEP_OF_AN_OLDER_VERSION', OnboardingStates.HKID_SCAN],
])('an applicant who left at %s goes on at %s', async (currentState, expected) => {
  jest.spyOn(apolloClient, 'query').mockResolvedValue({ data: { referenceData: {} } } as never);
  await setItem(AsyncStorageKeys.ONBOARDING, { currentState, stateHistory: [] });
  const store = createTestStore();
  store.dispatch(setCustomerId('customer'));
  await store.dispatch(initializeCreatedCustomer());
  expect(store.getState().onboarding.currentState).toBe(expected);
});

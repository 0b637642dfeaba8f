import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { setOnboardingState } from '#/domain/onboarding/onboardingSlice';
import { setNextState } from '#/domain/onboarding/stateMachine';
import { createTestStore } from '#testing/createTestStore';
import { runStep } from './runStep';

test('a step runs once at a time and in its own state only, and is not stored as running', async () => {
  const { dispatch, getState } = createTestStore();
  dispatch(setOnboardingState('FEW_MORE_STEPS', []));
  const work = jest.fn(async () => {
    await Promise.resolve();
    dispatch(setNextState());
  });
  const step = runStep(['FEW_MORE_STEPS'], work);
  await Promise.all([dispatch(step), dispatch(step)]);
  await dispatch(step);

  expect(work).toHaveBeenCalledTimes(1);
  expect(getState().onboarding.isLoadingApi).toBe(false);
  expect(await getItem(AsyncStorageKeys.ONBOARDING)).not.toHaveProperty('isLoadingApi');
});

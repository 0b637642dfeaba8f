import type { AppThunk } from '#/core/state/types';
import type { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { setIsLoadingApi } from '#/domain/onboarding/onboardingSlice';

/** Does a step's work with `isLoadingApi` set. Nothing happens in another step, or while a request runs. */
export const runStep =
  <Result>(steps: readonly OnboardingStates[], work: () => Promise<Result>): AppThunk<Promise<Result | undefined>> =>
  async (dispatch, getState) => {
    const { currentState, isLoadingApi } = getState().onboarding;
    if (isLoadingApi || !steps.includes(currentState)) return undefined;

    dispatch(setIsLoadingApi(true));
    try {
      return await work();
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

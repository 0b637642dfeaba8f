import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { resetSignupState, setAcknowledgedRejection } from '#/domain/investments/signupState';

/** The customer has read that they were turned down, or has cancelled the application, and may apply again. */
export const acknowledgeApplicationRejection = (): AppThunk<Promise<void>> => async (dispatch) => {
  const runInFront = startInFront();
  await setItem(AsyncStorageKeys.INVESTMENTS_ACKNOWLEDGED_ONBOARDING_REJECTION, true);
  invalidateCacheAndRefetchQueries(['getInvestmentOnboardingForm']);
  dispatch(resetSignupState());
  dispatch(setAcknowledgedRejection(true));
  runInFront(() => NavigationService.popTo(Routes.InvestmentsStack));
};

import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { LocalNotificationId, LocalNotificationService } from '#/core/localNotifications/LocalNotificationService';
import { SwitchRoutes } from '#/core/navigation/routes';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import { setLoanOnboardingEstimatedCalculatorValues } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { resetJourney, setIsLoadingApi } from '#/domain/onboarding/onboardingSlice';

/** Back to the welcome screen, with nothing of the application left on the phone. */
export const leaveSignup = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().auth.token !== null) return dispatch(wipeCustomer());
  void LocalNotificationService.cancel(LocalNotificationId.RESUME_ONBOARDING_NOTIFICATION);
  dispatch(resetJourney());
  dispatch(setLoanOnboardingEstimatedCalculatorValues(null));
  dispatch(checkAuthRoutes());
};

export const informUserWhenAvailable = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (getState().onboarding.isLoadingApi) return;
  dispatch(setIsLoadingApi(true));
  try {
    dispatch(setCurrentSwitchRouteWithAnalytics(SwitchRoutes.OnboardingIneligibleEnd));
    await dispatch(wipeCustomer(false));
  } finally {
    dispatch(setIsLoadingApi(false));
  }
};

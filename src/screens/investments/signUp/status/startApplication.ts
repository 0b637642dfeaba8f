import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import type { AppThunk } from '#/core/state/types';
import { getDevicePosition } from '../flow/getDevicePosition';
import { initializeOnboarding } from '../flow/signupActions';

/** Begins the form or resumes it, and opens it once it is there. */
export const startApplication = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // A second press during loading ends here, so the form isn't initialised twice.
  if (getState().investments.signup.isLoading) return;
  // Called before the wait, at the moment of the press.
  const runInFront = startInFront();
  await dispatch(initializeOnboarding(getDevicePosition()));
  // Reached after a successful initialisation; a failure skips it and rejects to the caller.
  runInFront(() => NavigationService.navigateWithParams(Routes.InvestmentsSignupPendingStack));
};

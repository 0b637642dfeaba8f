import { timeoutPromise } from '#/auth/login/timeoutPromise';
import type { AppThunk } from '#/core/state/types';
import { setIsPCLOEnrolled } from '#/domain/customer/customerSlice';
import { getIsPCLOEnrolledDuringLogin } from '#/domain/rewards/kivPicks/getIsPCLOEnrolledDuringLogin';
import { loadKivPlusInfoAtLogin } from '#/domain/rewards/kivPlus/fetchKivPlusInfo';

/** For how long a login waits for the look of its home screen. */
const PATIENCE = 2000;

const loadPCLOEnrolment = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { logoutCount } = getState().auth;
  const isEnrolled = await getIsPCLOEnrolledDuringLogin(getState().app.customerFeatureFlags);
  if (getState().auth.logoutCount === logoutCount) dispatch(setIsPCLOEnrolled(isEnrolled));
};

/** The home screen is drawn meanwhile. It waits for answers of its own, and this one comes with them. */
export const loadRewardsAtLogin = (): AppThunk<Promise<void>> => (dispatch) => {
  // Only a few questions go at a time, and no home screen waits for the second.
  const loading = dispatch(loadKivPlusInfoAtLogin());
  void dispatch(loadPCLOEnrolment());
  return Promise.race([loading, timeoutPromise(PATIENCE)]);
};

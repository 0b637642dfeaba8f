import { operationCanceled } from '#/core/graphql/links/operationControl';
import type { AppThunk } from '#/core/state/types';
import { setIsPCLOEnrolled } from '#/domain/customer/customerSlice';
import { getIsPCLOEnrolledDuringLogin } from '#/domain/rewards/kivPicks/getIsPCLOEnrolledDuringLogin';
import { loadKivPlusInfoAtLogin } from '#/domain/rewards/kivPlus/fetchKivPlusInfo';

const loadPCLOEnrolment = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { logoutCount } = getState().auth;
  const isEnrolled = await getIsPCLOEnrolledDuringLogin(getState().app.customerFeatureFlags);
  // That check swallows every failure, also the one that says that the login has ended.
  if (getState().auth.logoutCount !== logoutCount) throw operationCanceled('Logged out while the rewards were read');
  dispatch(setIsPCLOEnrolled(isEnrolled));
};

export const loadRewardsAtLogin = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([dispatch(loadPCLOEnrolment()), dispatch(loadKivPlusInfoAtLogin())]);

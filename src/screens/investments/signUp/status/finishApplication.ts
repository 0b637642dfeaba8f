import type { AppThunk } from '#/core/state/types';
import { setAcknowledgedSuccess } from '#/store/investments/signupState';

/** The customer has seen that the account is open, so the investments open on their hub from now on. */
export const finishApplication = (): AppThunk => (dispatch) => {
  dispatch(setAcknowledgedSuccess(true));
};

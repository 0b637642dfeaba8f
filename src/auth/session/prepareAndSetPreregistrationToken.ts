import { IAMService } from '#/auth/identity/IAMService';
import type { AppThunk } from '#/core/state/types';
import { unlessLoggedOut } from './unlessLoggedOut';
import { updateAuthStateAfterAuthentication } from './updateAuthStateAfterAuthentication';

/** The token lies where a customer's does, under an auth level that does not count as logged in. */
export const prepareAndSetPreregistrationToken =
  (tmxSessionId: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const preregister = () => IAMService.onPreregistration(tmxSessionId);
    const tokens = await dispatch(unlessLoggedOut(preregister, (issued) => issued));
    dispatch(updateAuthStateAfterAuthentication(tokens));
  };

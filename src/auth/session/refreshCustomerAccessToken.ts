import { IAMService } from '#/auth/identity/IAMService';
import { setRefreshAccessToken } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { revokeSession } from './revokeSession';

export const refreshCustomerAccessToken =
  (refreshToken: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Whether the refresh token still counts is the bank's to say: the phone's clock may be wrong.
    const tokens = await IAMService.onRefreshToken(refreshToken);
    // A logout in the meantime stays a logout.
    if (getState().auth.refreshToken === refreshToken) dispatch(setRefreshAccessToken(tokens));
    else await revokeSession(tokens, 'Failed to revoke tokens that arrived after a logout');
  };

import { IAMService } from '#/auth/identity/IAMService';
import { isTokenExpired } from '#/auth/identity/tokens';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { setRefreshAccessToken } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { revokeSession } from './revokeSession';

export const refreshCustomerAccessToken =
  (refreshToken: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (isTokenExpired(refreshToken)) {
      throw new AppError(AuthAppErrorCodes.generic, {
        debugMessage: 'Refresh token expired when refreshing customer access token',
      });
    }

    const tokens = await IAMService.onRefreshToken(refreshToken);
    // A logout in the meantime stays a logout.
    if (getState().auth.refreshToken === refreshToken) dispatch(setRefreshAccessToken(tokens));
    else await revokeSession(tokens, 'Failed to revoke tokens that arrived after a logout');
  };

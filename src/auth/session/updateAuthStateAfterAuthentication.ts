import { parseAcrFromIdToken } from '#/auth/identity/tokens';
import type { TokenRecord } from '#/auth/identity/types';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { AuthLevel } from '#/core/state/AuthLevel';
import { setAuthAfterLogin } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';

export const updateAuthStateAfterAuthentication =
  (tokens: TokenRecord & { tokenId?: string }): AppThunk =>
  (dispatch) => {
    const acr = parseAcrFromIdToken(tokens.idToken);
    const authLevel = Object.values(AuthLevel).find((level) => level === acr);
    if (!authLevel) throw new AppError(AuthAppErrorCodes.generic, { debugMessage: 'Invalid auth level' });
    dispatch(setAuthAfterLogin({ ...tokens, authLevel }));
  };

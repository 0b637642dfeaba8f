import { IAMService } from '#/auth/identity/IAMService';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { setIsLoadingApi, setSecondFactorOAuthData, setStepUpTokens } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { unlessLoggedOut } from './unlessLoggedOut';

export const requestStepUpTokenBySmsOtp =
  (otp: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { secondFactorOAuthData, idxDeviceId } = getState().auth;
    if (secondFactorOAuthData === null) {
      throw new AppError(AuthAppErrorCodes.generic, { debugMessage: 'Second factor oauth data is not presented' });
    }

    dispatch(setIsLoadingApi(true));
    try {
      const verify = () => IAMService.onStepUpSmsOtpVerification(otp, secondFactorOAuthData, idxDeviceId ?? '');
      const { accessToken, idToken, refreshToken } = await dispatch(unlessLoggedOut(verify, (tokens) => tokens));
      dispatch(setStepUpTokens(accessToken, idToken, refreshToken));
      dispatch(setSecondFactorOAuthData(null));
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { AuthMode } from '#/auth/identity/constants';
import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import type { CustomerData } from '#/auth/identity/types';
import { Login } from '#/auth/login/Login';
import { captureSelfie } from '#/auth/selfie/captureSelfie';
import { SelfieAuthenticationManager } from '#/auth/selfie/SelfieAuthenticationManager';
import { deviceContextSelector } from '#/auth/session/deviceContextSelector';
import { waitForSafetySteps } from '#/auth/session/safetySteps';
import { whileLoadingApi } from '#/auth/session/whileLoadingApi';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { ErrorService } from '#/core/errors/ErrorService';
import { isCancellation } from '#/core/errors/errorHandler';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { Journey, Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { setForgotPasscodeOAuthData, setPasscodeRetriesRemaining } from '#/core/state/authSlice';
import type { AppDispatch, AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getPresentableAuthenticatorChoices } from './getPresentableAuthenticatorChoices';

const breadcrumb = (message: string) => Logger.addBreadcrumb({ category: 'FORGOT_PASSCODE', message });

const getLatestCustomerData = (): AppThunk<Promise<CustomerData>> => async (dispatch, getState) => {
  await dispatch(waitForSafetySteps());
  await dispatch(performTmxProfiling());
  return { ...deviceContextSelector(getState()), customerId: getState().auth.customerId };
};

/** After these the phone forgets its customer, and their own words say why. */
const ENDINGS: readonly string[] = [OAuthErrorCodes.AccountClosed, OAuthErrorCodes.BoundToAnotherDevice];

/** The error to throw on. A blocked authenticator means that the binding is gone, and the phone forgets the customer. */
function wipeIfUnbound(dispatch: AppDispatch, error: unknown): unknown {
  if (!(error instanceof AppError)) return error;
  const isEnding = ENDINGS.includes(error.errorCode);
  if (!isEnding && error.errorCode !== OAuthErrorCodes.AuthenticatorBlocked) return error;
  void dispatch(wipeCustomer());
  return isEnding ? error : new AppError(OAuthErrorCodes.DeviceAlreadyUnbound, error);
}

export const startForgotPassword = (): AppThunk<Promise<AvailableAuthenticatorChoice[]>> => async (dispatch) => {
  breadcrumb('Start Forgot password');
  try {
    const customerData = await dispatch(getLatestCustomerData());
    const silentResult = await Login.resolveLocalSilentChallenge();
    const reply = await IAMService.onForgotPasscodeFetchAvailableFactor(customerData, silentResult);
    dispatch(setForgotPasscodeOAuthData(reply));
    return getPresentableAuthenticatorChoices(reply);
  } catch (error) {
    // The customer may have left while the bank was answering, and a journey that was given up ends as cancelled.
    const isOnPage = NavigationService.getCurrentRouteName() === Routes.ForgotPasscode;
    if (isOnPage && !isCancellation(ErrorService.getErrorCode(error))) NavigationService.goBack();
    throw wipeIfUnbound(dispatch, error);
  }
};

/**
 * The phone keeps a new key before the bank does. One that the bank never took, since the connection broke or the app was
 * closed, would fail every selfie from then on, so the next try makes another.
 */
async function verifySelfie(customerData: CustomerData) {
  const face = await DaonService.getSupportedAuthenticator(AuthenticatorName.ADOS_FACE);
  const mode = face?.isRegistered ? AuthMode.authentication : AuthMode.registration;
  try {
    return await IAMService.onForgotPasscodeSelfieVerification(
      DaonService.setHasAlternativeAuthenticators,
      mode,
      DaonService.getAdosServerDataFromListener,
      customerData,
    );
  } catch (error) {
    const isUnknownKey = mode === AuthMode.registration || ErrorService.getErrorCode(error) === DaonErrorCodes.Generic;
    if (face && isUnknownKey) await DaonService.deregisterAuthenticator(face.aaid);
    throw error;
  }
}

export const startForgotPasswordSelfieVerification = (translate: TranslationFunction) =>
  whileLoadingApi(async (dispatch) => {
    breadcrumb('Start Forgot password with Selfie verification');
    try {
      const customerData = await dispatch(getLatestCustomerData());
      const reply = await captureSelfie({ translate, isSecondFactor: true }, () => verifySelfie(customerData));
      dispatch(setForgotPasscodeOAuthData(reply));
      return true;
    } catch (error) {
      await ErrorService.handleErrors(wipeIfUnbound(dispatch, error), {
        [DaonErrorCodes.UserCancelAction]: () =>
          SelfieAuthenticationManager.logAndResetAbandonSelfie(new Date().toISOString(), Journey.FORGOT_PASSWORD),
      });
      return false;
    }
  });

const notInitialised = (debugMessage: string) =>
  new AppError(AuthAppErrorCodes.initializeForgotPasswordFailed, { debugMessage });

export const submitVideoOtp = (otpCode: string) =>
  whileLoadingApi(async (dispatch, getState) => {
    try {
      const { idToken, token: accessToken, tmxSessionId, customerId, idxDeviceId } = getState().auth;
      if (!idToken || !accessToken) throw notInitialised('idToken or accessToken is not presented');
      if (!tmxSessionId || !customerId || !idxDeviceId) {
        throw notInitialised('tmxSessionId or customerId or idxDeviceId is not presented');
      }
      const options = { ...deviceContextSelector(getState()), idToken, accessToken };
      dispatch(setForgotPasscodeOAuthData(await IAMService.onForgotPasscodeCSVideoVerification(otpCode, options)));
    } catch (error) {
      breadcrumb('Failed in submitting video otp in forgot password');
      throw wipeIfUnbound(dispatch, error);
    }
  });

export const setNewPassword = (passcode: string) =>
  whileLoadingApi(async (dispatch, getState) => {
    const step = getState().auth.forgotPasscodeOAuthData;
    if (!step) {
      throw new AppError(OAuthErrorCodes.NoOAuthData, {
        debugMessage: 'No OAuthData in forgot password - set new passcode',
      });
    }
    try {
      await IAMService.onForgotPasscodeSetNewPasscode(passcode, step, DaonService.getAdosServerDataFromListener);
    } catch (error) {
      throw wipeIfUnbound(dispatch, error);
    }
    dispatch(setPasscodeRetriesRemaining(null));
  });

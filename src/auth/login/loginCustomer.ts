import { DaonErrorCodes, getRetriesRemaining } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { LoginMethod } from '#/auth/identity/constants';
import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import type { SessionTokens } from '#/auth/identity/types';
import { deviceContextSelector } from '#/auth/session/deviceContextSelector';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { unlessLoggedOut } from '#/auth/session/unlessLoggedOut';
import { updateAuthStateAfterAuthentication } from '#/auth/session/updateAuthStateAfterAuthentication';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { ErrorService } from '#/core/errors/ErrorService';
import { setIsForgotPasswordPopupAlertVisible, setLastLoginThrottleErrorTime, setPasscodeRetriesRemaining } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { uuid } from '#/platform/crypto/random';
import { type BioLoginMethod, deregisterBiometricAuthenticator, showBiometricSetupAlert } from './biometrics';
import { completeLogin } from './completeLogin';
import { Login } from './Login';

/** Starts the session with the journey's tokens. A login that fails half-way leaves no session behind. */
export const loginWith =
  (journey: () => Promise<SessionTokens>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { logoutCount } = getState().auth;
    dispatch(updateAuthStateAfterAuthentication(await dispatch(unlessLoggedOut(journey, (tokens) => tokens))));
    try {
      await dispatch(completeLogin());
    } catch (error) {
      if (getState().auth.logoutCount === logoutCount) await dispatch(logoutCustomer());
      throw error;
    }
  };

const loginCustomer =
  (method: LoginMethod, passcode?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { customerId } = getState().auth;
    if (!customerId) throw new AppError(AuthAppErrorCodes.noCustomerIdOnLogin);

    async function journey(boundCustomerId: string) {
      const [daonSilentResponse] = await Promise.all([Login.resolveLocalSilentChallenge(), dispatch(performTmxProfiling())]);
      const daonFidoResponse = method === LoginMethod.PASSCODE ? undefined : await Login.resolveLocalFidoChallenge(method);
      const { authResponseWithToken, tokenId } = await IAMService.onLogin(
        method,
        { daonSilentResponse, daonFidoResponse },
        DaonService.getAdosServerDataFromListener,
        passcode,
        { ...deviceContextSelector(getState()), customerId: boundCustomerId, authRequestIdPrefix: `${uuid()}-login` },
      );
      return { ...authResponseWithToken, tokenId };
    }

    try {
      await dispatch(loginWith(() => journey(customerId)));
    } catch (error) {
      await ErrorService.handleErrors<unknown>(error, {
        [DaonErrorCodes.PasscodeLocked]: () => {
          dispatch(setPasscodeRetriesRemaining(0));
          dispatch(setIsForgotPasswordPopupAlertVisible(true));
        },
        [OAuthErrorCodes.TooManyLoginAttempts]: () => dispatch(setLastLoginThrottleErrorTime(new Date())),
        // The bank no longer knows this phone, as after the customer has moved to another.
        [OAuthErrorCodes.AuthenticatorBlocked]: async ({ debugMessage }) => {
          await dispatch(wipeCustomer());
          throw new AppError(OAuthErrorCodes.DeviceAlreadyUnbound, { debugMessage });
        },
      });
    }
  };

export const loginWithPasscode =
  (passcode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setPasscodeRetriesRemaining(null));
    try {
      await dispatch(loginCustomer(LoginMethod.PASSCODE, passcode));
    } catch (error) {
      const retries = getRetriesRemaining(error);
      if (retries === null || ErrorService.getErrorCode(error) !== DaonErrorCodes.IncorrectPasscode) throw error;
      dispatch(setPasscodeRetriesRemaining(retries));
    }
  };

export const loginWithBiometrics =
  (method: BioLoginMethod, t: TranslationFunction): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(loginCustomer(method));
    } catch (error) {
      await ErrorService.handleErrors(error, {
        [DaonErrorCodes.UserCancelAction]: undefined,
        [DaonErrorCodes.BiometricNotAllowed]: () => showBiometricSetupAlert(t),
        // The system drops the key when the phone's faces or fingerprints change.
        [DaonErrorCodes.FidoAuthenticatorKeyNotFound]: async () => {
          await dispatch(deregisterBiometricAuthenticator());
          throw error;
        },
      });
    }
  };

import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { LoginMethod } from '#/auth/identity/constants';
import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import type { SessionTokens } from '#/auth/identity/types';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { waitForSafetySteps } from '#/auth/session/safetySteps';
import { unlessLoggedOut } from '#/auth/session/unlessLoggedOut';
import { updateAuthStateAfterAuthentication } from '#/auth/session/updateAuthStateAfterAuthentication';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { setIsLoadingApi, setLastLoginThrottleErrorTime } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { type BioLoginMethod, deregisterBiometricAuthenticator, showBiometricSetupAlert } from './biometrics';
import { checkIsLoginBlockedByMaintenanceOrForceUpgrade } from './checkIsLoginBlockedByMaintenanceOrForceUpgrade';
import { completeLogin } from './completeLogin';
import { Login } from './Login';
import { leaveOpenedLogin, type ProvedPhone, provePhone, requireCustomerId, takeOpenedLogin } from './openedLogin';
import { checkingPasscode } from './wrongPasscode';

/** Starts the session with the journey's tokens. A login that fails half-way leaves no session behind. */
export const loginWith =
  (journey: () => Promise<SessionTokens>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { isLoadingApi, logoutCount } = getState().auth;
    // The authenticator serves one journey at a time.
    if (isLoadingApi) return;

    dispatch(setIsLoadingApi(true));
    try {
      await dispatch(waitForSafetySteps());
      // Needs no session, so it runs beside the journey. Its failure counts once there are tokens.
      const blockCheck = dispatch(checkIsLoginBlockedByMaintenanceOrForceUpgrade());
      blockCheck.catch(() => undefined);
      dispatch(updateAuthStateAfterAuthentication(await dispatch(unlessLoggedOut(journey, (tokens) => tokens))));
      await dispatch(completeLogin(blockCheck)).catch((error: unknown) => {
        // Not awaited: on a dead connection the revocations would keep the alert back for a minute.
        if (getState().auth.logoutCount === logoutCount) void dispatch(logoutCustomer());
        throw error;
      });
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

const loginCustomer =
  (method: LoginMethod, passcode?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const customerId = dispatch(requireCustomerId());

    const isByPasscode = method === LoginMethod.PASSCODE;

    async function proveCustomer({ results, options }: ProvedPhone) {
      const daonFidoResponse = isByPasscode ? undefined : await Login.resolveLocalFidoChallenge(method);
      const { authResponseWithToken, tokenId } = await IAMService.onLogin(
        method,
        { ...results, daonFidoResponse },
        DaonService.getAdosServerDataFromListener,
        passcode,
        options,
      );
      return { ...authResponseWithToken, tokenId };
    }

    async function journey() {
      // The customer has begun to type, and then chosen biometrics.
      if (!isByPasscode) leaveOpenedLogin();
      const opened = await takeOpenedLogin();
      try {
        if (opened) return await proveCustomer(opened);
      } catch (error) {
        // The bank has ended it, as when it unbinds the phone, and has not looked at the passcode. A new one says why.
        ErrorService.handleErrors(error, { [OAuthErrorCodes.AuthenticationSessionExpired]: undefined });
      }
      return proveCustomer(await dispatch(provePhone(customerId)));
    }

    try {
      await dispatch(loginWith(journey));
    } catch (error) {
      const wipeAndTell = async () => {
        await dispatch(wipeCustomer());
        throw error;
      };
      await ErrorService.handleErrors(error, {
        [OAuthErrorCodes.LoginThrottled]: () => {
          dispatch(setLastLoginThrottleErrorTime(new Date()));
          throw error;
        },
        // The bank no longer knows this phone.
        [OAuthErrorCodes.AuthenticatorBlocked]: async ({ debugMessage }) => {
          await dispatch(wipeCustomer());
          throw new AppError(OAuthErrorCodes.DeviceAlreadyUnbound, { debugMessage });
        },
        [OAuthErrorCodes.BoundToAnotherDevice]: wipeAndTell,
        [OAuthErrorCodes.AccountClosed]: wipeAndTell,
      });
    }
  };

export const loginWithPasscode = (passcode: string) => checkingPasscode(loginCustomer(LoginMethod.PASSCODE, passcode));

/** Whoever has switched biometrics off for the app is not asked about it by a login that starts by itself. */
export const loginWithBiometrics =
  (method: BioLoginMethod, t: TranslationFunction, startsByItself: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    DaonService.loadTranslations(t);
    try {
      await dispatch(loginCustomer(method));
    } catch (error) {
      await ErrorService.handleErrors(error, {
        [DaonErrorCodes.UserCancelAction]: undefined,
        [DaonErrorCodes.BiometricNotAllowed]: startsByItself ? undefined : () => showBiometricSetupAlert(t),
        // The system drops the key when the phone's faces or fingerprints change.
        [DaonErrorCodes.FidoAuthenticatorKeyNotFound]: async () => {
          await dispatch(deregisterBiometricAuthenticator());
          throw error;
        },
      });
    }
  };

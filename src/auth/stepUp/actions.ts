import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { IAMService } from '#/auth/identity/IAMService';
import type { TokenRecord } from '#/auth/identity/types';
import { Login } from '#/auth/login/Login';
import { captureSelfie } from '#/auth/selfie/captureSelfie';
import { SelfieAuthenticationManager } from '#/auth/selfie/SelfieAuthenticationManager';
import { deviceContextSelector } from '#/auth/session/deviceContextSelector';
import { revokeAndClearStepUpTokens } from '#/auth/session/revokeSession';
import { unlessLoggedOut } from '#/auth/session/unlessLoggedOut';
import { whileLoadingApi } from '#/auth/session/whileLoadingApi';
import { config } from '#/core/config/config';
import { ErrorService } from '#/core/errors/ErrorService';
import { operationCanceled } from '#/core/graphql/links/operationControl';
import { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import type { JourneyData } from '#/core/identity/JourneyData';
import {
  closeStepUp,
  type StepUpAdditionalData,
  setSecondFactorOAuthData,
  setStepUpTokens,
} from '#/core/state/authSlice';
import type { AppThunk, RootState } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { calculatesStepUpOptions, STEP_UP_FACTORS, type StepUpFactor } from './calculatesStepUpOptions';

const { ADoSFace } = AvailableAuthenticatorChoice;

type StepUp = { customerId: string; idToken: string; request: StepUpAdditionalData };

function requireStepUp({ auth: { customerId, idToken, stepUpAdditionalData } }: RootState): StepUp {
  if (!customerId || !idToken || !stepUpAdditionalData) throw operationCanceled('The step-up has ended');
  return { customerId, idToken, request: stepUpAdditionalData };
}

/** The bank may remember a selfie whose key this phone has lost, as after a set-up that was broken off. */
async function getEnabledFactors(): Promise<StepUpFactor[]> {
  const face = await DaonService.getSupportedAuthenticator(AuthenticatorName.ADOS_FACE);
  return STEP_UP_FACTORS.filter((factor) => factor !== ADoSFace || face?.isRegistered);
}

export type PresentableFactors = {
  factors: StepUpFactor[];
  journeyData: JourneyData;
  /** The bank would take one. A code by SMS may go to a number that the customer has given up, or can’t use abroad. */
  lacksSelfie: boolean;
};

export const fetchPresentableFactors = (): AppThunk<Promise<PresentableFactors>> => async (_, getState) => {
  // Only Keycloak may ask the phone to prove itself again, and a developer's login has no key to do it with.
  const daonSilentResponse = config.enableKeycloak
    ? await Login.resolveLocalSilentChallenge().catch(() => undefined)
    : undefined;
  const { customerId, idToken, request } = requireStepUp(getState());
  const journeyData = await IAMService.onStepUpFetchAvailableFactor(customerId, idToken, {
    ...deviceContextSelector(getState()),
    stepUpAdditionalData: request,
    daonSilentResponse,
  });
  const { allowedAuthFactors: allowed } = request;
  const enabled = await getEnabledFactors();
  const factors = calculatesStepUpOptions(allowed, journeyData.chooseAuthenticationFactor, enabled);
  return {
    journeyData,
    factors,
    lacksSelfie: allowed.includes(ADoSFace) && !enabled.includes(ADoSFace),
  };
};

/** Answers with the seconds until another code may be asked for. */
export const sendStepUpSmsOtp = (isResend: boolean) =>
  whileLoadingApi(async (dispatch, getState) => {
    const { customerId, idToken, request } = requireStepUp(getState());
    const otpStep = isResend ? getState().auth.secondFactorOAuthData : null;
    const { response, resendRateInSeconds } = await (otpStep
      ? IAMService.onStepUpSmsOtpResend(otpStep)
      : IAMService.onStepUpSmsOtpRequest(customerId, idToken, request));
    dispatch(setSecondFactorOAuthData(response));
    return resendRateInSeconds;
  });

const passFactor = (journey: (stepUp: StepUp) => Promise<TokenRecord>) =>
  whileLoadingApi(async (dispatch, getState) => {
    const verify = () => journey(requireStepUp(getState()));
    const { accessToken, idToken, refreshToken } = await dispatch(unlessLoggedOut(verify, (tokens) => tokens));
    dispatch(setStepUpTokens(accessToken, idToken, refreshToken));
  });

export const submitStepUpVideoOtp = (otpCode: string) =>
  passFactor(({ request, customerId, idToken }) =>
    IAMService.onStepUpCSVideoVerification(otpCode, request, customerId, idToken),
  );

export const startStepupSelfieVerification =
  (translate: TranslationFunction): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const sdk = DaonService.getAdosServerDataFromListener;
    try {
      await dispatch(
        passFactor(({ request, customerId, idToken }) =>
          captureSelfie({ translate, isSecondFactor: false }, () =>
            IAMService.onStepUpSelfieVerification(sdk, request, customerId, idToken),
          ),
        ),
      );
      return true;
    } catch (error) {
      await ErrorService.handleErrors(error, {
        [DaonErrorCodes.UserCancelAction]: () =>
          SelfieAuthenticationManager.logAndResetAbandonSelfie(new Date().toISOString()),
      });
      return false;
    }
  };

/** Lets the waiting operation go on. If it has stopped waiting in the meantime, nobody may inherit its tokens. */
export const completeStepUp =
  ({ userActionReferenceId }: StepUpAdditionalData): AppThunk =>
  (dispatch, getState) => {
    const isWaiting = getState().auth.stepUpAdditionalData?.userActionReferenceId === userActionReferenceId;
    if (isWaiting) dispatch(closeStepUp());
    else void dispatch(revokeAndClearStepUpTokens());
  };

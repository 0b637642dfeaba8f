import '../texts';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import {
  goToElderlyVideoScreen,
  setCurrentStep,
  setOAuthData,
  setOtpResendRateInSeconds,
  setOtpTooltipMessageKey,
} from '#/auth/rebinding/rebindingSlice';
import { isSmsStepOpenSelector } from '#/auth/rebinding/selectors';
import { captureSelfie } from '#/auth/selfie/captureSelfie';
import { SelfieAuthenticationManager } from '#/auth/selfie/SelfieAuthenticationManager';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import type { JourneyData } from '#/core/identity/JourneyData';
import { setOtpSentAt } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import type { TextKey } from '#/core/texts/defineTexts';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { registerThisPhone } from './binding';
import { breadcrumb, onSessionExpired, requireJourneyData, withFullScreenLoading } from './shared';

const RATE_LIMIT_NOTICE = 'iam.deviceRebinding.otpScreen.rateLimitExceeded';

export const goToRebindingSecondFactor = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const [first, ...others] = getState().rebinding.availableSecondAuthenticators;
  if (!first) {
    throw new AppError(OAuthErrorCodes.NoAvailableAuthenticators, {
      debugMessage: 'Empty rebinding second auth factor list',
    });
  }

  if (others.length > 0) dispatch(setCurrentStep(RebindingStep.STEP_3_ALTERNATIVES));
  else await dispatch(chooseSecondFactor(first));
};

export const chooseSecondFactor =
  (choice: AvailableAuthenticatorChoice): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (choice === AvailableAuthenticatorChoice.SmsOtp) await dispatch(requestSmsOtp());
    if (choice === AvailableAuthenticatorChoice.ADoSFace) dispatch(setCurrentStep(RebindingStep.STEP_3_SELFIE));
  };

const smsSent =
  ({ response, resendRateInSeconds }: { response: JourneyData; resendRateInSeconds?: number }): AppThunk =>
  (dispatch) => {
    dispatch(setOAuthData(response));
    if (resendRateInSeconds) dispatch(setOtpResendRateInSeconds(resendRateInSeconds));
    dispatch(setOtpSentAt(new Date()));
    dispatch(setOtpTooltipMessageKey(null));
  };

export const requestSmsOtp = () =>
  withFullScreenLoading(async (dispatch, getState) => {
    const { authRequestIdPrefix, secondAuthenticatorChoicesOAuthData } = getState().rebinding;
    const requestId = `${authRequestIdPrefix}-sms-otp`;
    breadcrumb('Start requesting SMS OTP', { requestId });

    try {
      const choices = requireJourneyData(
        secondAuthenticatorChoicesOAuthData,
        'No oAuthData in device rebinding second factor, request SMS OTP.',
      );
      dispatch(smsSent(await IAMService.onRebindingSmsOtpRequest(choices, requestId)));
      dispatch(setCurrentStep(RebindingStep.STEP_3_SMS_OTP));
    } catch (error) {
      ErrorService.handleErrors(error, {
        ...onSessionExpired(dispatch),
        [OAuthErrorCodes.ResendOtpRequestsRateReached]: () => {
          dispatch(setOtpTooltipMessageKey(RATE_LIMIT_NOTICE));
          dispatch(setOtpSentAt(new Date()));
          dispatch(setCurrentStep(RebindingStep.STEP_3_SMS_OTP));
        },
      });
    }
  });

export const resendSmsOtp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { authRequestIdPrefix, oAuthData } = getState().rebinding;
  // After a refused first request there is no code to send again: the journey still waits for the choice.
  if (oAuthData && !isSmsStepOpenSelector(getState())) return dispatch(requestSmsOtp());
  breadcrumb('Resend SMS OTP', { requestId: `${authRequestIdPrefix}-sms` });

  try {
    const smsStep = requireJourneyData(oAuthData, 'No oAuthData in device rebinding resend SMS OTP');
    dispatch(smsSent(await IAMService.onRebindingSmsOtpResend(smsStep, authRequestIdPrefix)));
  } catch (error) {
    dispatch(setOtpSentAt(null));
    ErrorService.handleErrors(error, {
      ...onSessionExpired(dispatch),
      [OAuthErrorCodes.ResendOtpRequestsRateReached]: () => {
        dispatch(setOtpTooltipMessageKey(RATE_LIMIT_NOTICE));
        dispatch(setCurrentStep(RebindingStep.STEP_3_SMS_OTP));
      },
    });
  }
};

export const submitSmsOtp = (otp: string) =>
  withFullScreenLoading(async (dispatch, getState) => {
    const { oAuthData, authRequestIdPrefix, isCSVideoRequiredForElderlyDormantAccount } = getState().rebinding;
    const deviceId = getState().auth.idxDeviceId ?? '';
    const notice = (key: TextKey) => () => void dispatch(setOtpTooltipMessageKey(key));
    breadcrumb('Submit SMS OTP');
    dispatch(setOtpTooltipMessageKey(null));

    try {
      const smsStep = requireJourneyData(oAuthData, 'No oAuthData in device rebinding submit SMS OTP');
      if (isCSVideoRequiredForElderlyDormantAccount) {
        const kept = await IAMService.onRebindingSmsOtpVerificationWithoutSilentAuth(
          smsStep,
          otp,
          authRequestIdPrefix,
          deviceId,
        );
        dispatch(goToElderlyVideoScreen(kept));
      } else {
        await dispatch(
          registerThisPhone((sdk) =>
            IAMService.onRebindingSmsOtpVerification(smsStep, otp, authRequestIdPrefix, sdk, deviceId),
          ),
        );
      }
      dispatch(setOtpSentAt(null));
    } catch (error) {
      ErrorService.handleErrors(error, {
        ...onSessionExpired(dispatch),
        [OAuthErrorCodes.IncorrectPhoneOtp]: notice('iam.deviceRebinding.otpScreen.incorrect'),
        [OAuthErrorCodes.ExpiredOtp]: notice('iam.deviceRebinding.otpScreen.expired'),
        [OAuthErrorCodes.TooManyIncorrectOtp]: notice('iam.deviceRebinding.otpScreen.tooManyTries'),
      });
    }
  });

export const deviceRebindingSelfie = (translate: TranslationFunction, isSecondFactor: boolean) =>
  withFullScreenLoading(async (dispatch, getState) => {
    const { secondAuthenticatorChoicesOAuthData, authRequestIdPrefix, isCSVideoRequiredForElderlyDormantAccount } =
      getState().rebinding;
    breadcrumb('Start device rebinding second factor with ADoS face');

    try {
      const choices = requireJourneyData(
        secondAuthenticatorChoicesOAuthData,
        'No oAuthData in device rebinding second factor, selfie.',
      );
      await captureSelfie({ translate, isSecondFactor }, async () => {
        if (isCSVideoRequiredForElderlyDormantAccount) {
          const kept = await IAMService.onRebindingSelfieVerificationWithoutSilentAuth(
            choices,
            authRequestIdPrefix,
            DaonService.getAdosServerDataFromListener,
          );
          dispatch(goToElderlyVideoScreen(kept));
        } else {
          await dispatch(
            registerThisPhone((sdk) => IAMService.onRebindingSelfieVerification(choices, authRequestIdPrefix, sdk)),
          );
        }
      });
      return true;
    } catch (error) {
      await ErrorService.handleErrors(error, {
        ...onSessionExpired(dispatch),
        [DaonErrorCodes.UserCancelAction]: () =>
          SelfieAuthenticationManager.logAndResetAbandonSelfie(new Date().toISOString()),
      });
      return false;
    }
  });

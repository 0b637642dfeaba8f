import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { getOfferedFactors, isVideoCallRequired } from '#/auth/identity/offeredFactors';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import {
  goToPasscodeScreen,
  resetRebindingOAuthData,
  setAvailableSecondAuthenticators,
  setCurrentStep,
  setIdNumber,
  setIsElderlyDormantCSVideoRebindingRequired,
  setOAuthData,
  setSecondAuthenticatorChoicesOAuthData,
} from '#/auth/rebinding/rebindingSlice';
import { captureSelfie } from '#/auth/selfie/captureSelfie';
import { SelfieAuthenticationManager } from '#/auth/selfie/SelfieAuthenticationManager';
import { isLinkedToOther } from '#/auth/session/isLinkedToOther';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import type { JourneyData } from '#/core/identity/JourneyData';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { restart } from '#/platform/restart/restart';
import { goToRebindingSecondFactor } from './secondFactor';
import {
  breadcrumb,
  onSessionExpired,
  prepareAndValidateRebindingData,
  prepareFirstFactor,
  withFullScreenLoading,
} from './shared';
import { startVideoRebindingFlow } from './videoCall';

const { ADoS, ADoSFace, CsVideo } = AvailableAuthenticatorChoice;

/** Starts the journey anew and answers with the first factors that the bank offers this customer. */
const getFirstFactorAuthenticators =
  (beforeAsking?: () => Promise<unknown>): AppThunk<Promise<AvailableAuthenticatorChoice[]>> =>
  async (dispatch) => {
    const { idNumber, options } = await dispatch(prepareAndValidateRebindingData());
    dispatch(resetRebindingOAuthData());
    await beforeAsking?.();
    const reply = await IAMService.onRebindingFetchFirstFactor(idNumber, options);
    dispatch(setOAuthData(reply));
    dispatch(setIsElderlyDormantCSVideoRebindingRequired(reply.isCSVideoRequired));
    return reply.firstFactorChoicesList;
  };

const continueAfterFirstFactor =
  (reply: JourneyData): AppThunk<Promise<void>> =>
  (dispatch) => {
    dispatch(setOAuthData(reply));
    dispatch(setSecondAuthenticatorChoicesOAuthData(reply));
    dispatch(setAvailableSecondAuthenticators(getOfferedFactors(reply)));
    if (isVideoCallRequired(reply)) dispatch(setIsElderlyDormantCSVideoRebindingRequired(true));
    return dispatch(goToRebindingSecondFactor());
  };

export const submitIdNumber = (idNumber: string) =>
  withFullScreenLoading(async (dispatch) => {
    if (await dispatch(isLinkedToOther)) return restart();
    void SelfieAuthenticationManager.logAndResetAbandonSelfie();
    breadcrumb('Submit Id number');
    dispatch(setIdNumber(idNumber));

    const choices = await dispatch(getFirstFactorAuthenticators(() => DaonService.deregisterAllAuthenticators()));
    if (choices.length === 1 && choices[0] === CsVideo) dispatch(setCurrentStep(RebindingStep.STEP_REQUEST_VIDEO_CALL));
    else if (choices.includes(ADoS)) dispatch(goToPasscodeScreen(idNumber));
    else throw new AppError(OAuthErrorCodes.NoAvailableAuthenticators);
  });

/** A wrong or locked passcode reaches the page, which knows how to say so. */
export const chooseDeviceRebindingWithPasscode = (passcode: string) =>
  withFullScreenLoading(async (dispatch) => {
    breadcrumb('Start device rebinding with passcode');
    try {
      const { idNumber, options } = await dispatch(prepareFirstFactor());
      const reply = await IAMService.onRebindingValidateHKIDAndPasscode(
        idNumber,
        passcode,
        DaonService.getAdosServerDataFromListener,
        options,
      );
      await dispatch(continueAfterFirstFactor(reply));
    } catch (error) {
      await ErrorService.handleErrors(error, {
        ...onSessionExpired(dispatch),
        [OAuthErrorCodes.NoAvailableAuthenticators]: () => dispatch(startVideoRebindingFlow()),
      });
    }
  });

/** For the customer who has forgotten the passcode: a selfie if the bank knows their face, else a video call. */
export const fetchFirstFactorAuthenticators = () =>
  withFullScreenLoading(async (dispatch) => {
    breadcrumb('Start device rebinding with forgot passcode');
    try {
      const choices = await dispatch(getFirstFactorAuthenticators());
      if (choices.includes(ADoSFace)) dispatch(setCurrentStep(RebindingStep.STEP_2_SELFIE));
      else await dispatch(startVideoRebindingFlow());
    } catch (error) {
      const sdkErrorCode = error instanceof AppError ? error.additionalData?.code : undefined;
      Logger.warn(
        'Selfie verification failed passcode',
        { errorCode: ErrorService.getErrorCode(error), sdkErrorCode },
        { squad: Squad.APS, journey: Journey.DEVICE_REBINDING },
      );
      throw error;
    }
  });

export const chooseDeviceRebindingWithSelfie = (translate: TranslationFunction) =>
  withFullScreenLoading(async (dispatch) => {
    breadcrumb('Start device rebinding with ADoS face');
    try {
      const reply = await captureSelfie({ translate, isSecondFactor: false }, async () => {
        breadcrumb('Device rebinding using IdNumber and ADoS face');
        const { idNumber, options } = await dispatch(prepareFirstFactor());
        return IAMService.onRebindingSelfieFirstFactor(idNumber, DaonService.getAdosServerDataFromListener, options);
      });
      await dispatch(continueAfterFirstFactor(reply));
      return true;
    } catch (error) {
      await ErrorService.handleErrors(error, {
        ...onSessionExpired(dispatch),
        [DaonErrorCodes.UserCancelAction]: () =>
          SelfieAuthenticationManager.logAndResetAbandonSelfie(new Date().toISOString()),
        [OAuthErrorCodes.NoAvailableAuthenticators]: () => dispatch(startVideoRebindingFlow()),
      });
      return false;
    }
  });

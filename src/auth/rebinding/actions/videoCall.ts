import { DaonService } from '#/auth/authenticator/DaonService';
import { IAMService } from '#/auth/identity/IAMService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { resetRebindingOAuthData, setCurrentStep } from '#/auth/rebinding/rebindingSlice';
import { fetchPreregistrationToken } from '#/auth/videoVerification/fetchPreregistrationToken';
import { config } from '#/core/config/config';
import { TmxErrorCodes } from '#/core/deviceRisk/TmxErrorCodes';
import { AppError } from '#/core/errors/AppError';
import { ErrorService } from '#/core/errors/ErrorService';
import { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import type { AppThunk, RootState } from '#/core/state/types';
import { requireVideoServiceHour } from '#/domain/service/videoCall/serviceHours';
import { goToNewPasscodeIfNeeded, keepJourneyData, registerThisPhone } from './binding';
import { cancelRebinding } from './leave';
import { breadcrumb, prepareAndValidateRebindingData, prepareFirstFactor, withFullScreenLoading } from './shared';

export const isWrongCode = (error: unknown): boolean =>
  ErrorService.getErrorCode(error) === OAuthErrorCodes.IncorrectPhoneOtp;

function requireDeviceId({ auth }: RootState): string {
  if (auth.idxDeviceId === null)
    throw new AppError(TmxErrorCodes.Generic, { debugMessage: 'IdentityX deviceId is null' });
  return auth.idxDeviceId;
}

/** A mistyped code can be entered again. After any other failure, nothing of the attempt stays on the phone. */
const cancellingOnFailure = (step: AppThunk<Promise<void>>) =>
  withFullScreenLoading(async (dispatch) => {
    try {
      await dispatch(step);
    } catch (error) {
      if (!isWrongCode(error)) void dispatch(cancelRebinding());
      throw error;
    }
  });

export const startVideoRebindingFlow = () =>
  withFullScreenLoading(async (dispatch) => {
    breadcrumb('Prepare device rebinding with video call');
    const { idNumber, options } = await dispatch(prepareAndValidateRebindingData());

    if (config.enableKeycloak) {
      breadcrumb('[Keycloak] Deregister all Daon authenticator on CS Video Rebinding Journey');
      await DaonService.deregisterAllAuthenticators();
    } else {
      dispatch(resetRebindingOAuthData());
      const { firstFactorChoicesList } = await IAMService.onRebindingFetchFirstFactor(idNumber, options);
      if (!firstFactorChoicesList.includes(AvailableAuthenticatorChoice.CsVideo)) {
        throw new AppError(OAuthErrorCodes.NoAvailableAuthenticators, {
          debugMessage: 'Error, No cs video available when requesting cs video call',
        });
      }
    }
    dispatch(setCurrentStep(RebindingStep.STEP_REQUEST_VIDEO_CALL));
  });

/** Nobody is logged in yet, so the call's own requests travel with a pre-registration token. */
export const prepareRebindingVideoCall = () =>
  withFullScreenLoading(async (dispatch) => {
    await dispatch(fetchPreregistrationToken());
    await dispatch(requireVideoServiceHour());
  });

export const chooseDeviceRebindingWithVideo =
  (otpCode: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    requireDeviceId(getState());
    breadcrumb('Start device rebinding video call otp verification');

    await dispatch(
      cancellingOnFailure(async () => {
        const { idNumber, options } = await dispatch(prepareFirstFactor());

        const result = await IAMService.onRebindingCSVideoVerification(
          idNumber,
          otpCode,
          DaonService.getAdosServerDataFromListener,
          options,
        );
        dispatch(keepJourneyData(result));
        await dispatch(goToNewPasscodeIfNeeded(null));
      }),
    );
  };

export const csVideoRebindingForElderlyDormantAccount =
  (otpCode: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const daonDeviceId = requireDeviceId(getState());
    const { fidoResponse, authRequestId } = getState().rebinding;
    if (!fidoResponse) throw new AppError(OAuthErrorCodes.Generic, { debugMessage: 'IdentityX fidoResponse is null' });
    breadcrumb('Start device rebinding video call otp verification for elderly dormant account');

    const options = { daonDeviceId, authRequestIdPrefix: authRequestId ?? '' };
    await dispatch(
      cancellingOnFailure(
        registerThisPhone((sdk) =>
          IAMService.onRebindingCSVideoVerificationForElderlyDormantAccount(fidoResponse, otpCode, sdk, options),
        ),
      ),
    );
  };

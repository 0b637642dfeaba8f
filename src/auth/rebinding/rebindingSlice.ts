import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import type { JourneyData } from '#/core/identity/JourneyData';
import { withPayload } from '#/core/state/actionHelpers';
import { TIME_TO_RESEND_VERIFICATION_CODE } from '#/core/state/appActions';
import { defineSetters } from '#/core/state/defineSetters';
import type { TextKey } from '#/core/texts/defineTexts';
import { RebindingStep } from './RebindingStep';

type RebindingState = {
  currentStep: RebindingStep;
  isFullScreenLoading: boolean;
  isSuccessModalVisible: boolean;
  isSessionExpiredVisible: boolean;
  idNumber: string | null;
  availableSecondAuthenticators: AvailableAuthenticatorChoice[];
  authRequestIdPrefix: string;
  /** Read it through `resendWaitSelector`: the start value is not in seconds. */
  otpResendRateInSeconds: number;
  otpTooltipMessageKey: TextKey | null;
  /** The reply that the next submission continues from. */
  oAuthData: JourneyData | null;
  /** The reply that offers the second factors. */
  secondAuthenticatorChoicesOAuthData: JourneyData | null;
  isCSVideoRequiredForElderlyDormantAccount: boolean;
  /** The reply and request id after the second factor, when the extra video call is still to come. */
  fidoResponse: JourneyData | null;
  authRequestId: string | null;
};

declare module '#/core/state/types' {
  interface RootState {
    rebinding: RebindingState;
  }
}

const initialState: RebindingState = {
  currentStep: RebindingStep.INTRODUCTION,
  isFullScreenLoading: false,
  isSuccessModalVisible: false,
  isSessionExpiredVisible: false,
  idNumber: null,
  availableSecondAuthenticators: [],
  authRequestIdPrefix: '',
  otpResendRateInSeconds: TIME_TO_RESEND_VERIFICATION_CODE,
  otpTooltipMessageKey: null,
  oAuthData: null,
  secondAuthenticatorChoicesOAuthData: null,
  isCSVideoRequiredForElderlyDormantAccount: false,
  fidoResponse: null,
  authRequestId: null,
};

const { setter, applySetter } = defineSetters<RebindingState>('REBINDING');

export const setCurrentStep = setter('SET_CURRENT_STEP', 'currentStep');
export const setIsFullScreenLoading = setter('SET_IS_FULL_SCREEN_LOADING', 'isFullScreenLoading');
export const setIsSuccessModalVisible = setter('SET_IS_SUCCESS_MODAL_VISIBLE', 'isSuccessModalVisible');
export const setIsSessionExpiredVisible = setter('SET_IS_SESSION_EXPIRED_VISIBLE', 'isSessionExpiredVisible');
export const setIdNumber = setter('SET_ID_NUMBER', 'idNumber');
export const setOAuthData = setter('SET_OAUTH_DATA', 'oAuthData');
export const setSecondAuthenticatorChoicesOAuthData = setter(
  'SET_SECOND_AUTHENTICATOR_CHOICES_OAUTH_DATA',
  'secondAuthenticatorChoicesOAuthData',
);
export const setAvailableSecondAuthenticators = setter(
  'SET_AVAILABLE_SECOND_AUTHENTICATORS',
  'availableSecondAuthenticators',
);
export const setAuthRequestIdPrefix = setter('SET_AUTH_REQUEST_ID_PREFIX', 'authRequestIdPrefix');
export const setOtpResendRateInSeconds = setter('SET_OTP_RESEND_RATE_IN_SECONDS', 'otpResendRateInSeconds');
export const setOtpTooltipMessageKey = setter('SET_OTP_TOOLTIP_MESSAGE_KEY', 'otpTooltipMessageKey');
export const setIsElderlyDormantCSVideoRebindingRequired = setter(
  'SET_IS_ELDERLY_DORMANT_CS_VIDEO_REBINDING_REQUIRED',
  'isCSVideoRequiredForElderlyDormantAccount',
);

export const resetRebindingOAuthData = createAction('REBINDING/RESET_REBINDING_OAUTH_DATA');
export const goToPasscodeScreen = createAction('REBINDING/GO_TO_PASSCODE_SCREEN', withPayload<string>);
export const goToElderlyVideoScreen = createAction(
  'REBINDING/GO_TO_ELDERLY_VIDEO_SCREEN',
  withPayload<{ fidoResponse: JourneyData; authRequestId: string }>,
);
export const resetRebinding = createAction('REBINDING/RESET_REBINDING', (step?: RebindingStep) => withPayload(step));

export const rebindingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(resetRebindingOAuthData, (state) => {
      state.oAuthData = null;
      state.secondAuthenticatorChoicesOAuthData = null;
    })
    .addCase(goToPasscodeScreen, (state, { payload }) => {
      state.idNumber = payload;
      state.currentStep = RebindingStep.STEP_2_PASSCODE;
    })
    .addCase(goToElderlyVideoScreen, (state, { payload }) => ({
      ...state,
      ...payload,
      currentStep: RebindingStep.STEP_3_ELDERLY_CS_VIDEO,
    }))
    .addCase(resetRebinding, (_, { payload }) => ({
      ...initialState,
      currentStep: payload ?? initialState.currentStep,
    }))
    .addDefaultCase(applySetter),
);

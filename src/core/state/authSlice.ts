import { createAction, createReducer } from '@reduxjs/toolkit';
import type { CustomerExtendedStatus } from '#/core/graphql/schema.generated';
import type { AuthLevel } from './AuthLevel';
import { resetStateAfterLogout, withPayload } from './actionHelpers';
import { defineSetters } from './defineSetters';
import type { AppThunk } from './types';

/**
 * The slice keeps the identity provider's replies without reading them. The identity client says what they are:
 * `declare module '#/core/state/authSlice' { interface IdentityTypes { journeyData: StepReply } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the identity client
export interface IdentityTypes {}
type JourneyData = IdentityTypes extends { journeyData: infer Data } ? Data : unknown;

export type Tokens = {
  accessToken: string;
  idToken?: string | null;
  refreshToken?: string | null;
  tokenType?: string | null;
  /** Seconds for which the access token is good. */
  expiresIn?: number | null;
};

/** What the bank said about the operation that needs a step-up. */
export type StepUpAdditionalData = {
  userActionReferenceId: string;
  userAction: string;
  allowedAuthFactors: string[];
  /** What the customer confirms, with payee and amount. */
  summary?: { en: string; zh: string };
};

export type AuthState = {
  token: string | null;
  accessTokenType: string | null;
  accessTokenExpireAt: Date | null;
  refreshToken: string | null;
  idToken: string | null;
  /** The identity provider's own session, which a logout ends. */
  tokenId: string | null;
  authLevel: AuthLevel | null;
  /** The customer to whom this phone is bound. */
  customerId: string | null;
  isLoadingApi: boolean;
  errorMessageKey: string | null;
  extendedStatus: CustomerExtendedStatus | null;
  automaticBioLogin: boolean;
  isForgotPasswordPopupAlertVisible: boolean;
  tmxSessionId: string | null;
  passcodeRetriesRemaining: number | null;
  stepUpAccessToken: string | null;
  stepUpIdToken: string | null;
  stepUpRefreshToken: string | null;
  secondFactorOAuthData: JourneyData | null;
  webSessionCount: number | null;
  /** The operation that waits for a step-up. */
  stepUpAuthenticationEvent: { operationName: string } | null;
  stepUpAdditionalData: StepUpAdditionalData | null;
  forgotPasscodeOAuthData: JourneyData | null;
  handlerAfterLoggedIn: AppThunk<unknown> | null;
  idxDeviceId: string | null;
  shouldAnimateToEnd: boolean;
  bioLoginMethod: 'FACE' | 'TOUCH' | null;
  lastLoginThrottleErrorTime: Date | null;
  showMcvOnboardWaitingScreen: boolean;
  /** Work that waited for a server compares it before and after, to learn whether its login has ended. */
  logoutCount: number;
};

declare module '#/core/state/types' {
  interface RootState {
    auth: AuthState;
  }
}

const noSession = {
  token: null,
  accessTokenType: null,
  accessTokenExpireAt: null,
  refreshToken: null,
  idToken: null,
  tokenId: null,
  authLevel: null,
  customerId: null,
  extendedStatus: null,
} satisfies Partial<AuthState>;

const noStepUpRequest = {
  stepUpAuthenticationEvent: null,
  stepUpAdditionalData: null,
  secondFactorOAuthData: null,
} satisfies Partial<AuthState>;

const initialState: AuthState = {
  ...noSession,
  ...noStepUpRequest,
  isLoadingApi: false,
  errorMessageKey: null,
  automaticBioLogin: true,
  isForgotPasswordPopupAlertVisible: false,
  tmxSessionId: null,
  passcodeRetriesRemaining: null,
  stepUpAccessToken: null,
  stepUpIdToken: null,
  stepUpRefreshToken: null,
  webSessionCount: null,
  forgotPasscodeOAuthData: null,
  handlerAfterLoggedIn: null,
  idxDeviceId: null,
  shouldAnimateToEnd: false,
  bioLoginMethod: null,
  lastLoginThrottleErrorTime: null,
  showMcvOnboardWaitingScreen: false,
  logoutCount: 0,
};

const { setter, applySetter } = defineSetters<AuthState>('AUTH');

export const setAutomaticBioLogin = setter('SET_AUTOMATIC_BIO_LOGIN', 'automaticBioLogin');
export const setBioLoginMethod = setter('SET_BIO_LOGIN_METHOD', 'bioLoginMethod');
export const setCustomerId = setter('SET_CUSTOMER_ID', 'customerId');
export const setExtendedStatus = setter('SET_EXTENDED_STATUS', 'extendedStatus');
export const setForgotPasscodeOAuthData = setter('SET_FORGOT_PASSCODE_OAUTH_DATA', 'forgotPasscodeOAuthData');
export const setIdxDeviceId = setter('SET_IDX_DEVICE_ID', 'idxDeviceId');
export const setIsForgotPasswordPopupAlertVisible = setter(
  'SET_IS_FORGOT_PASSWORD_POPUP_ALERT_VISIBLE',
  'isForgotPasswordPopupAlertVisible',
);
export const setIsLoadingApi = setter('SET_IS_LOADING_API', 'isLoadingApi');
export const setLastLoginThrottleErrorTime = setter('SET_LAST_LOGIN_THROTTLE_ERROR_TIME', 'lastLoginThrottleErrorTime');
export const setPasscodeRetriesRemaining = setter('SET_PASSCODE_RETRIES_REMAINING', 'passcodeRetriesRemaining');
export const setSecondFactorOAuthData = setter('SET_SECOND_FACTOR_OAUTH_DATA', 'secondFactorOAuthData');
export const setShowMcvOnboardWaitingScreen = setter(
  'SET_SHOW_MCV_ONBOARD_WAITING_SCREEN',
  'showMcvOnboardWaitingScreen',
);
export const setTmxSessionId = setter('SET_TMX_SESSION_ID', 'tmxSessionId');
export const setWebSessionCount = setter('SET_WEB_SESSION_COUNT', 'webSessionCount');

// The expiry is counted from the token's arrival, so a phone whose clock is wrong still renews in time.
const accessTokenFields = ({ accessToken, tokenType, expiresIn }: Tokens) => ({
  token: accessToken,
  accessTokenType: tokenType ?? 'Bearer',
  accessTokenExpireAt: expiresIn ? new Date(Date.now() + expiresIn * 1000) : null,
});

export const setAuthAfterLogin = createAction(
  'AUTH/SET_AUTH_AFTER_LOGIN',
  (tokens: Tokens & { authLevel: AuthLevel; tokenId?: string | null }) =>
    withPayload({
      ...accessTokenFields(tokens),
      refreshToken: tokens.refreshToken ?? null,
      idToken: tokens.idToken ?? null,
      tokenId: tokens.tokenId || null,
      authLevel: tokens.authLevel,
    }),
);

export const setRefreshAccessToken = createAction('AUTH/SET_REFRESH_ACCESS_TOKEN', (tokens: Tokens) =>
  withPayload({ ...accessTokenFields(tokens), refreshToken: tokens.refreshToken, idToken: tokens.idToken }),
);

export const setStepUpTokens = createAction(
  'AUTH/SET_STEP_UP_TOKENS',
  (stepUpAccessToken: string | null, stepUpIdToken: string | null, stepUpRefreshToken: string | null) =>
    withPayload({ stepUpAccessToken, stepUpIdToken, stepUpRefreshToken }),
);

export const openStepUp = createAction(
  'AUTH/OPEN_STEP_UP',
  (operationName: string, stepUpAdditionalData: StepUpAdditionalData) =>
    withPayload({ stepUpAuthenticationEvent: { operationName }, stepUpAdditionalData }),
);

/** Ends the step-up. The waiting operation goes on if step-up tokens were stored first, and is cancelled if not. */
export const closeStepUp = createAction('AUTH/CLOSE_STEP_UP');

export const resetForgotPasscodeData = createAction('AUTH/RESET_FORGOT_PASSCODE_DATA');
export const resetStateCreateNewCustomerFailed = createAction('AUTH/RESET_STATE_CREATE_NEW_CUSTOMER_FAILED');

export const authReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setAuthAfterLogin, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setRefreshAccessToken, (state, { payload }) => ({
      ...state,
      ...payload,
      // A renewal need not bring these two, and the held ones are then still good.
      refreshToken: payload.refreshToken || state.refreshToken,
      idToken: payload.idToken || state.idToken,
    }))
    .addCase(setStepUpTokens, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(openStepUp, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(closeStepUp, (state) => ({ ...state, ...noStepUpRequest }))
    .addCase(resetForgotPasscodeData, (state) => ({ ...state, forgotPasscodeOAuthData: null }))
    .addCase(resetStateCreateNewCustomerFailed, (state) => ({
      ...state,
      ...noSession,
      bioLoginMethod: null,
      errorMessageKey: null,
      isLoadingApi: false,
      passcodeRetriesRemaining: null,
    }))
    .addCase(resetStateAfterLogout, ({ webSessionCount, idxDeviceId, logoutCount }) => ({
      ...initialState,
      webSessionCount,
      idxDeviceId,
      logoutCount: logoutCount + 1,
    }))
    .addDefaultCase(applySetter),
);

import { createAction, createReducer } from '@reduxjs/toolkit';
import { IdDocumentType, OnboardingJourneyType, type WorkflowRequestStatus } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import type { RootState } from '#/core/state/types';
import { OnboardingStates } from './OnboardingStates';

/** The bank's request that the applicant repeat the identity check. */
export type IdvRetry = {
  id: string;
  identityVerificationId: string;
  rejectionReasons: string[];
  status: WorkflowRequestStatus;
  createdAt: string;
  updatedAt: string;
};

/** What the contact step has sent, for the code step and for coming back. It is never stored. */
export type ContactDetails = {
  unverifiedCountryCode: string;
  unverifiedCountryCodeISO2: string | undefined;
  unverifiedPhoneNumber: string;
  email: string;
  nickname: string;
  invitationCode: string;
  invitationCodeForSelection: string;
};

export type Coordinates = { latitude: number; longitude: number };

/** Where the applicant stands. This much is stored, so that an application can be resumed. */
export type OnboardingPosition = {
  currentState: OnboardingStates;
  stateHistory: OnboardingStates[];
  journeyType: OnboardingJourneyType;
  idDocumentType: IdDocumentType;
  isInConfirmation: boolean;
  /** Steps that an earlier answer has made unnecessary. */
  skippedStates: OnboardingStates[];
};

type OnboardingState = OnboardingPosition & {
  /** A step's request is in flight. */
  isLoadingApi: boolean;
  /** The refusal that the current step shows beside its field. */
  errorCode: string | null;
  reverseMarketingConsentVersion: string | null;
  contactDetails: ContactDetails | null;
  /** Where the phone was when it was last asked. */
  coordinates: Coordinates | null;
  /** Goes with the travel record to a test bank. */
  mockContextId?: string;
  idvRetry: IdvRetry | null;
  isMcvEnabledViaDeeplink: boolean;
  submittedAt: string | null;
  wasFinishPostOnboardingAlreadyCalled: boolean;
  /** The account is there, and the app still reads what its home screen needs. */
  isPreparingNewAccount: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    onboarding: OnboardingState;
  }
}

const initialState: OnboardingState = {
  currentState: OnboardingStates.ACCOUNT_TYPE,
  stateHistory: [],
  journeyType: OnboardingJourneyType.Default,
  idDocumentType: IdDocumentType.Hkid,
  isInConfirmation: false,
  skippedStates: [],
  isLoadingApi: false,
  errorCode: null,
  contactDetails: null,
  coordinates: null,
  reverseMarketingConsentVersion: null,
  idvRetry: null,
  isMcvEnabledViaDeeplink: false,
  submittedAt: null,
  wasFinishPostOnboardingAlreadyCalled: false,
  isPreparingNewAccount: false,
};

const { setter, applySetter } = defineSetters<OnboardingState>('ONBOARDING');

export const setIsInConfirmation = setter('SET_IS_IN_CONFIRMATION', 'isInConfirmation');
export const setIsLoadingApi = setter('SET_IS_LOADING_API', 'isLoadingApi');
export const setContactDetails = setter('SET_CONTACT_DETAILS', 'contactDetails');
export const setCoordinates = setter('SET_COORDINATES', 'coordinates');
export const setErrorCode = setter('SET_ERROR_CODE', 'errorCode');
export const setOnboardingJourneyType = setter('SET_ONBOARDING_JOURNEY_TYPE', 'journeyType');
export const setOnboardingIdDocumentType = setter('SET_ONBOARDING_ID_DOCUMENT_TYPE', 'idDocumentType');
export const setReverseMarketingConsentVersion = setter(
  'SET_REVERSE_MARKETING_CONSENT_VERSION',
  'reverseMarketingConsentVersion',
);
export const setSubmittedAt = setter('SET_SUBMITTED_AT', 'submittedAt');
export const setIsMcvEnabledViaDeeplink = setter('SET_IS_MCV_ENABLED_VIA_DEEPLINK', 'isMcvEnabledViaDeeplink');
export const setIdvRetry = setter('SET_IDV_RETRY', 'idvRetry');
export const setIsPreparingNewAccount = setter('SET_IS_PREPARING_NEW_ACCOUNT', 'isPreparingNewAccount');
export const setWasFinishPostOnboardingCalled = setter(
  'SET_WAS_FINISH_POST_ONBOARDING_CALLED',
  'wasFinishPostOnboardingAlreadyCalled',
);

export const setOnboardingState = createAction(
  'ONBOARDING/SET_ONBOARDING_STATE',
  (currentState: OnboardingStates, stateHistory: OnboardingStates[]) => withPayload({ currentState, stateHistory }),
);
export const setStateFromAsyncStorage = createAction(
  'ONBOARDING/SET_STATE_FROM_ASYNC_STORAGE',
  withPayload<OnboardingPosition>,
);

/** Dispatched before the move, which stores it with the position. */
export const setStepSkipped = createAction(
  'ONBOARDING/SET_STEP_SKIPPED',
  (step: OnboardingStates, isSkipped: boolean) => withPayload({ step, isSkipped }),
);
/** Forgets a journey that was chosen and never begun. */
export const resetJourney = createAction('ONBOARDING/RESET_JOURNEY');

export const onboardingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setOnboardingState, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setStateFromAsyncStorage, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setStepSkipped, (state, { payload: { step, isSkipped } }) => {
      const others = state.skippedStates.filter((skipped) => skipped !== step);
      state.skippedStates = isSkipped ? [...others, step] : others;
    })
    .addCase(resetJourney, ({ isMcvEnabledViaDeeplink }) => ({ ...initialState, isMcvEnabledViaDeeplink }))
    .addDefaultCase(applySetter),
);

/** When the applicant last sent something. Whatever counts how long they have waited counts from here. */
export const waitingSinceSelector = ({ onboarding: { idvRetry, submittedAt } }: RootState): string | null =>
  idvRetry?.updatedAt ?? submittedAt;

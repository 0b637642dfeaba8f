/*
 * Keeps an applicant's place in the onboarding, together with facts that matter only while the app
 * runs. The place changes through `setOnboardingState` as the applicant moves, or comes back as a
 * whole from the device storage through `setStateFromAsyncStorage`. Single fields outside it have
 * setters made by `defineSetters`, which the default case of the reducer applies.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { IdDocumentType, OnboardingJourneyType, type WorkflowRequestStatus } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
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

/** Where the applicant stands. This much is stored, so that an application can be resumed. */
export type OnboardingPosition = {
  currentState: OnboardingStates;
  stateHistory: OnboardingStates[];
  journeyType: OnboardingJourneyType;
  idDocumentType: IdDocumentType;
  isInConfirmation: boolean;
};

/**
 * The fields added here aren't part of the stored position, so restoring one leaves them at
 * whatever the state holds.
 */
export type OnboardingState = OnboardingPosition & {
  idvRetry: IdvRetry | null;
  isMcvEnabledViaDeeplink: boolean;
  submittedAt: string | null;
  wasFinishPostOnboardingAlreadyCalled: boolean;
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
  idvRetry: null,
  isMcvEnabledViaDeeplink: false,
  submittedAt: null,
  wasFinishPostOnboardingAlreadyCalled: false,
};

const { setter, applySetter } = defineSetters<OnboardingState>('ONBOARDING');

export const setSubmittedAt = setter('SET_SUBMITTED_AT', 'submittedAt');
export const setIsMcvEnabledViaDeeplink = setter('SET_IS_MCV_ENABLED_VIA_DEEPLINK', 'isMcvEnabledViaDeeplink');
export const setIdvRetry = setter('SET_IDV_RETRY', 'idvRetry');
export const setWasFinishPostOnboardingCalled = setter(
  'SET_WAS_FINISH_POST_ONBOARDING_CALLED',
  'wasFinishPostOnboardingAlreadyCalled',
);

/**
 * The history is replaced and not added to, so a caller who wants to keep earlier steps passes
 * them all again.
 */
export const setOnboardingState = createAction(
  'ONBOARDING/SET_ONBOARDING_STATE',
  (currentState: OnboardingStates, stateHistory: OnboardingStates[]) => withPayload({ currentState, stateHistory }),
);
/**
 * Expects the full position, since the spread overwrites just the fields that it is given.
 */
export const setStateFromAsyncStorage = createAction(
  'ONBOARDING/SET_STATE_FROM_ASYNC_STORAGE',
  withPayload<OnboardingPosition>,
);

/**
 * The cases for two or more fields come first; the setters' actions match none of them and fall
 * through to `applySetter`.
 */
export const onboardingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setOnboardingState, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setStateFromAsyncStorage, (state, { payload }) => ({ ...state, ...payload }))
    .addDefaultCase(applySetter),
);

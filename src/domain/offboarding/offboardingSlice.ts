import { createAction, createReducer } from '@reduxjs/toolkit';
import { OffboardingStatus, OffboardingType } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import type { OffboardingStep } from './OffboardingStep';

export type Offboarding = {
  id: string;
  /** Null until the customer has given their reasons. */
  reason: object | null;
  hasCardBlocked: boolean;
};

const noReasons = {
  moreProducts: false,
  ratesNotCompetitive: false,
  poorBankExperience: false,
  dontNeedKivAnymore: false,
  notSafeSecure: false,
};

type OffboardingState = {
  currentState: OffboardingStep;
  stateHistory: OffboardingStep[];
  isLoadingApi: boolean;
  missingOutItemsChecked: boolean[];
  predefinedReasons: typeof noReasons;
  otherReason: string | null;
  /** The account closure that is under way. */
  currentOffboarding: Offboarding | null;
  errorCode: string | null;
  /** The cashback that the customer has agreed to give up. */
  reviewedCashback: number;
};

declare module '#/core/state/types' {
  interface RootState {
    offboarding: OffboardingState;
  }
}

const initialState: OffboardingState = {
  currentState: 'START_OFFBOARDING',
  stateHistory: [],
  isLoadingApi: false,
  missingOutItemsChecked: [false, false, false],
  predefinedReasons: noReasons,
  otherReason: null,
  currentOffboarding: null,
  errorCode: null,
  reviewedCashback: 0,
};

const { setter, applySetter } = defineSetters<OffboardingState>('OFFBOARDING');

export const setIsLoadingApi = setter('IS_LOADING_API', 'isLoadingApi');
export const setMissingOutItemsChecked = setter('SET_MISSING_OUT_ITEMS_CHECKED', 'missingOutItemsChecked');
export const setPredefinedReasons = setter('SET_PREDEFINED_REASONS', 'predefinedReasons');
export const setOtherReason = setter('SET_OTHER_REASON', 'otherReason');
export const setCurrentOffboarding = setter('SET_CURRENT_OFFBOARDING', 'currentOffboarding');
export const setReviewedCashback = setter('SET_REVIEWED_CASHBACK', 'reviewedCashback');
export const setErrorCode = setter('SET_ERROR_CODE', 'errorCode');

export const setCurrentStep = createAction(
  'OFFBOARDING/SET_CURRENT_STEP',
  (currentStep: OffboardingStep, stateHistory: OffboardingStep[]) => withPayload({ currentStep, stateHistory }),
);

/** Forgets the steps and the entries, not the closure. */
export const resetOffboardingFlow = createAction('OFFBOARDING/RESET_OFFBOARDING_FLOW');

export const offboardingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCurrentStep, (state, { payload }) => ({
      ...state,
      currentState: payload.currentStep,
      stateHistory: payload.stateHistory,
    }))
    .addCase(resetOffboardingFlow, ({ currentOffboarding }) => ({ ...initialState, currentOffboarding }))
    .addDefaultCase(applySetter),
);

/** Of a customer's closures, the one that they can carry on. */
export const OPEN_OFFBOARDING = {
  statuses: [OffboardingStatus.Created, OffboardingStatus.Creating],
  initiationType: OffboardingType.Voluntary,
};

export const parseCurrentOffboarding = (list: readonly Offboarding[] | null | undefined) => list?.[0] ?? null;

/** The closure locks every card, and unlocks them if the customer stays. */
export const hasLockedCardsSelector = ({ offboarding }: { offboarding: OffboardingState }) =>
  offboarding.currentOffboarding?.hasCardBlocked ?? false;

export const hasOffboardingSelector = ({ offboarding }: { offboarding: OffboardingState }) =>
  offboarding.currentOffboarding !== null;

/*
 * Keeps the plan as last read, and the flags of the reading, under kivPlus in the root state. The
 * action creators name their arguments in a payload, which the reducer spreads over the state, so
 * payload keys must match the state's fields. A new plan replaces the plan fields together, while
 * loading and error have their own actions and leave the plan alone.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { KivPlusPlanType } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import type { KivPlusInfoQuery } from './kivPlus.generated';

type Plan = NonNullable<KivPlusInfoQuery['kivPlusInfo']>;
type PlanType = Plan['planType'] | undefined;

/** The plan as it was last read, also while a newer reading runs or has failed. */
type KivPlusState = {
  isLoading: boolean;
  hasError: boolean;
  /** The bank has told of a plan, or of none, since the login. */
  isKnown: boolean;
  /**
   * Undefined before the first reading and also when there is no plan; isKnown tells the two
   * apart.
   */
  planType?: PlanType;
  previousPlanType?: PlanType;
  /**
   * Worked out by the reducer from the plan types, never sent in a payload.
   */
  hasKivPlus: boolean;
  hasPreviousKivPlus: boolean;
  awardOrigin?: Plan['awardOrigin'];
  expectedEndedAt?: Plan['expectedEndedAt'];
  metalCardApplicationDate?: Plan['metalCardApplicationDate'];
};

declare module '#/core/state/types' {
  interface RootState {
    kivPlus: KivPlusState;
  }
}

const initialState: KivPlusState = {
  isLoading: false,
  hasError: false,
  isKnown: false,
  planType: undefined,
  previousPlanType: undefined,
  hasKivPlus: false,
  hasPreviousKivPlus: false,
  awardOrigin: undefined,
  expectedEndedAt: undefined,
  metalCardApplicationDate: undefined,
};

/**
 * A trial counts as having the plan; undefined doesn't.
 */
const isActivePlan = (planType: PlanType) =>
  planType === KivPlusPlanType.KivPlus || planType === KivPlusPlanType.KivPlusTrial;

export const setIsLoading = createAction('KIV_PLUS/SET_IS_LOADING', (isLoading: boolean) => withPayload({ isLoading }));
export const setHasError = createAction('KIV_PLUS/SET_HAS_ERROR', (hasError: boolean) => withPayload({ hasError }));
/**
 * Mind the order: planType and previousPlanType share a type, so swapping them would still
 * compile. Called with undefined throughout, it clears the former plan.
 */
export const setKivPlusInfo = createAction(
  'KIV_PLUS/SET_KIV_PLUS_INFO',
  (
    planType?: PlanType,
    expectedEndedAt?: Plan['expectedEndedAt'],
    awardOrigin?: Plan['awardOrigin'],
    previousPlanType?: PlanType,
    metalCardApplicationDate?: Plan['metalCardApplicationDate'],
  ) => withPayload({ planType, expectedEndedAt, awardOrigin, previousPlanType, metalCardApplicationDate }),
);

export const kivPlusReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setIsLoading, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setHasError, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setKivPlusInfo, (state, { payload }) => ({
      ...state,
      ...payload,
      isKnown: true,
      hasKivPlus: isActivePlan(payload.planType),
      hasPreviousKivPlus: isActivePlan(payload.previousPlanType),
    })),
);

/*
 * Keeps the closing flow's place in the store: the step on screen, the steps behind it, and
 * whether a request is running or sent. Moving forward goes through one action that records the
 * step being left and sets the new one together. Going back takes two dispatches, since popping
 * the history does not touch the current step. Plain field writes come from generated setters,
 * which the reducer handles in its default case.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import { InvestmentsOffboardingState } from './offboardingSteps';

/** Where the customer stands in closing the investment account. */
export type OffboardingState = {
  isLoading: boolean;
  currentStep: InvestmentsOffboardingState;
  stepHistory: InvestmentsOffboardingState[];
  isOffboardSubmitted: boolean;
};

export const initialOffboardingState: OffboardingState = {
  isLoading: false,
  currentStep: InvestmentsOffboardingState.START,
  stepHistory: [],
  isOffboardSubmitted: false,
};

const { setter, applySetter } = defineSetters<OffboardingState>('INVESTMENTS');

export const setOffboardingIsLoading = setter('SET_OFFBOARDING_IS_LOADING', 'isLoading');
export const setOffboardingStep = setter('SET_OFFBOARDING_STEP', 'currentStep');
export const setIsAccountOffboardSubmitted = setter('SET_IS_ACCOUNT_OFFBOARD_SUBMITTED', 'isOffboardSubmitted');

/**
 * The caller passes the step it is leaving, and the reducer does not compare it with currentStep.
 * Leaving INFO for VALIDATION_SUCCESS with a history of [START] gives [START, INFO].
 */
export const gotoNextOffboardingStateWithHistory = createAction(
  'INVESTMENTS/GOTO_NEXT_OFFBOARDING_STATE_WITH_HISTORY',
  (next: InvestmentsOffboardingState, current: InvestmentsOffboardingState) => withPayload({ next, current }),
);
/**
 * Drops the last entry only. Whoever goes back must read that entry before this and set it with
 * setOffboardingStep. On an empty history nothing changes.
 */
export const popOffboardingStepHistory = createAction('INVESTMENTS/POP_OFFBOARDING_STEP_HISTORY');
export const resetOffboardingState = createAction('INVESTMENTS/RESET_OFFBOARDING_STATE');

export const offboardingReducer = createReducer(initialOffboardingState, (builder) =>
  builder
    .addCase(gotoNextOffboardingStateWithHistory, (state, { payload: { next, current } }) => {
      state.stepHistory.push(current);
      state.currentStep = next;
    })
    .addCase(popOffboardingStepHistory, (state) => {
      state.stepHistory.pop();
    })
    .addCase(resetOffboardingState, () => initialOffboardingState)
    .addDefaultCase(applySetter),
);

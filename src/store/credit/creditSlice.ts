import { createReducer } from '@reduxjs/toolkit';
import { defineSetters } from '#/core/state/defineSetters';

export type CreditState = {
  /** The newest credit application is undecided and came with a loan application at account opening. */
  isCreditPendingWithLoanOnboarding: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    credit: CreditState;
  }
}

const initialState: CreditState = { isCreditPendingWithLoanOnboarding: false };

const { setter, applySetter } = defineSetters<CreditState>('CREDIT');

export const setIsCreditPendingWithLoanOnboarding = setter(
  'SET_IS_CREDIT_PENDING_WITH_LOAN_ONBOARDING',
  'isCreditPendingWithLoanOnboarding',
);

export const creditReducer = createReducer(initialState, (builder) => builder.addDefaultCase(applySetter));

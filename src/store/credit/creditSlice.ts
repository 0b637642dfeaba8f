/*
 * Keeps the customer's credit limits, the decision on their credit and their agreement to the
 * terms. Fields that are simply overwritten get their actions from `defineSetters`, and
 * `applySetter` handles these in the default case. The limits and the agreement have cases of
 * their own, because each of those actions changes two fields at once.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AccountApplicationStatus } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';

type CreditLimits = { creditLimit: number; creditLimitAfterCardActivation: number | null };

export type CreditState = CreditLimits & {
  /** The decision on the credit that was applied for along with the account. */
  creditStatus: AccountApplicationStatus | null;
  areCreditTermsAndKeyFactsAgreed: boolean;
  /**
   * Once true, it stays true in this reducer, even when the agreement is withdrawn.
   */
  wereCreditTermsAndKeyFactsAgreedAtLeastOnce: boolean;
  /** The newest credit application is undecided and came with a loan application at account opening. */
  isCreditPendingWithLoanOnboarding: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    credit: CreditState;
  }
}

const initialState: CreditState = {
  creditStatus: null,
  creditLimit: 0,
  creditLimitAfterCardActivation: null,
  areCreditTermsAndKeyFactsAgreed: false,
  wereCreditTermsAndKeyFactsAgreedAtLeastOnce: false,
  isCreditPendingWithLoanOnboarding: false,
};

const { setter, applySetter } = defineSetters<CreditState>('CREDIT');

export const setIsCreditPendingWithLoanOnboarding = setter(
  'SET_IS_CREDIT_PENDING_WITH_LOAN_ONBOARDING',
  'isCreditPendingWithLoanOnboarding',
);

export const setCreditStatus = setter('SET_CREDIT_STATUS', 'creditStatus');
/**
 * Both limits are required together, so a new limit is never left beside an outdated one for after
 * activation.
 */
export const setCreditLimit = createAction('CREDIT/SET_CREDIT_LIMIT', withPayload<CreditLimits>);
export const setAreCreditTermsAndKeyFactsAgreed = createAction(
  'CREDIT/SET_ARE_CREDIT_TERMS_AND_KEY_FACTS_AGREED',
  withPayload<boolean>,
);

/**
 * Redux Toolkit wants the default case last, and runs it only for actions that no case above has
 * matched.
 */
export const creditReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCreditLimit, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setAreCreditTermsAndKeyFactsAgreed, (state, { payload }) => {
      state.areCreditTermsAndKeyFactsAgreed = payload;
      // Agreeing and then withdrawing leaves the field above false and this one true.
      state.wereCreditTermsAndKeyFactsAgreedAtLeastOnce ||= payload;
    })
    .addDefaultCase(applySetter),
);

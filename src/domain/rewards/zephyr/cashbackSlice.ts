import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

type CashbackState = {
  /** The customer has accepted the terms of the Zephyr linking that is under way. */
  isTermsAndConditionsAccepted: boolean;
  /** What the customer is doing leads on to linking a Zephyr membership. */
  shouldRedirectToZephyr: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    cashback: CashbackState;
  }
}

const initialState: CashbackState = { isTermsAndConditionsAccepted: false, shouldRedirectToZephyr: false };

export const setTermsAndConditionsAcceptance = createAction(
  'ZEPHYR/SET_TERMS_AND_CONDITIONS_ACCEPTANCE',
  (isTermsAndConditionsAccepted: boolean) => withPayload({ isTermsAndConditionsAccepted }),
);
export const setShouldRedirectToZephyr = createAction(
  'ZEPHYR/SET_SHOULD_REDIRECT_TO_ZEPHYR',
  (shouldRedirectToZephyr: boolean) => withPayload({ shouldRedirectToZephyr }),
);

export const cashbackReducer = createReducer(initialState, (builder) =>
  builder.addMatcher(isAnyOf(setTermsAndConditionsAcceptance, setShouldRedirectToZephyr), (state, { payload }) => ({
    ...state,
    ...payload,
  })),
);

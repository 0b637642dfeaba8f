/*
 * Keeps the account closure that is under way, if there is one, and tells whether there is.
 * Setting it replaces the closure as a whole, so changing one field means passing the complete
 * object again.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

export type Offboarding = {
  id: string;
  /** Null until the customer has given their reasons. */
  reason: object | null;
  hasCardBlocked: boolean;
};

export type OffboardingState = {
  /** The account closure that is under way. */
  currentOffboarding: Offboarding | null;
};

declare module '#/core/state/types' {
  interface RootState {
    offboarding: OffboardingState;
  }
}

const initialState: OffboardingState = { currentOffboarding: null };

/**
 * Null means that no closure is under way any more.
 */
export const setCurrentOffboarding = createAction(
  'OFFBOARDING/SET_CURRENT_OFFBOARDING',
  (currentOffboarding: Offboarding | null) => withPayload({ currentOffboarding }),
);

export const offboardingReducer = createReducer(initialState, (builder) =>
  builder.addCase(setCurrentOffboarding, (state, { payload }) => ({ ...state, ...payload })),
);

/**
 * Asks for this slice alone, so it accepts the full state as well as a small object with just
 * `offboarding`.
 */
export const hasOffboardingSelector = ({ offboarding }: { offboarding: OffboardingState }) =>
  offboarding.currentOffboarding !== null;

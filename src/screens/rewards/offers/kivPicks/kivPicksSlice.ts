/*
 * Keeps one flag in the Redux store, false at the start, that tells whether a welcome modal shows.
 * The action's payload uses the state's own key, so the reducer can simply spread it over the
 * state.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

type KivPicksState = { isKivPicksWelcomeModalVisible: boolean };

declare module '#/core/state/types' {
  interface RootState {
    kivPicks: KivPicksState;
  }
}

const initialState: KivPicksState = { isKivPicksWelcomeModalVisible: false };

export const setIsKivPicksWelcomeModalVisible = createAction(
  'KIV_PICKS/SET_IS_KIV_PICKS_WELCOME_MODAL_VISIBLE',
  (isKivPicksWelcomeModalVisible: boolean) => withPayload({ isKivPicksWelcomeModalVisible }),
);

export const kivPicksReducer = createReducer(initialState, (builder) =>
  builder.addCase(setIsKivPicksWelcomeModalVisible, (state, { payload }) => ({ ...state, ...payload })),
);

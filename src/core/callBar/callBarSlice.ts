import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

type CallBarState = {
  isActive: boolean;
  /** The kind of call that the bar stands for. Only "voice" is drawn. */
  type: string | null;
};

declare module '#/core/state/types' {
  interface RootState {
    callBar: CallBarState;
  }
}

const initialState: CallBarState = { isActive: false, type: null };

export const setIsActive = createAction('CALL_BAR/SET_IS_ACTIVE', (isActive: boolean) => withPayload({ isActive }));
export const setType = createAction('CALL_BAR/SET_TYPE', (type: string | null) => withPayload({ type }));

export const callBarReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setIsActive, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setType, (state, { payload }) => ({ ...state, ...payload })),
);

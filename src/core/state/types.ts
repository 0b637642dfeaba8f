import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';

/** Every slice adds its key here from its own file. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, undefined, UnknownAction>;

export interface AppStore {
  dispatch: AppDispatch;
  getState(): RootState;
  subscribe(listener: () => void): () => void;
}

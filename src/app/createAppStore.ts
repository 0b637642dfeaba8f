/*
 * Builds the store out of the features' reducers, with a root reducer that clears the state at
 * logout. A feature can name slices that are to outlive the logout.
 */
import { combineReducers, configureStore, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { enableMapSet } from 'immer';
import { config } from '#/core/config/config';
import type { Feature } from '#/core/features/feature';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import type { RootState } from '#/core/state/types';
import { actionLogger } from './actionLogger';

export function createRootReducer(features: readonly Feature[]): Reducer<RootState, UnknownAction, Partial<RootState>> {
  // If two features bring the same key, the later one's reducer wins silently.
  const reducers: { [Key in keyof RootState]: Reducer<RootState[Key]> } = Object.assign(
    {},
    ...features.map((feature) => feature.reducers),
  );
  const combined = combineReducers(reducers);
  // With kept as ['app'], a logout passes on { app: state.app } alone, and each other slice falls
  // back to its initial state.
  const kept = features.flatMap((feature) => feature.keepsStateAtLogout ?? []);

  // A slice that is given no state starts afresh, so no slice can forget to leave a customer behind.
  return (state, action) =>
    resetStateAfterLogout.match(action)
      ? combined(Object.fromEntries(kept.map((key) => [key, state?.[key]])), action)
      : combined(state, action);
}

export function createAppStore(features: readonly Feature[], preloadedState?: Partial<RootState>) {
  // Immer throws on drafting a Map or Set without this, so it runs before the store exists.
  enableMapSet();
  return configureStore({
    reducer: createRootReducer(features),
    preloadedState,
    devTools: false,
    // Slices hold event handlers, timers and dates.
    middleware: (defaults) =>
      defaults({ immutableCheck: false, serializableCheck: false }).concat(
        config.enableActionLogger ? [actionLogger] : [],
      ),
  });
}

/*
 * Keeps what the stories need when they open: whether they play by themselves, which one comes
 * first, and whether ad tracking is on. The first two actions carry a field of the state and are
 * spread over it, while the tracking flag lies two levels down and is written there.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

export type KivStoryState = {
  autoplay: boolean;
  /** The slug of the story to open first. */
  defaultStory: string | null;
  sharedStoryState: { adTracking: { isEnabled: boolean } };
};

declare module '#/core/state/types' {
  interface RootState {
    kivStory: KivStoryState;
  }
}

const initialState: KivStoryState = {
  autoplay: false,
  defaultStory: null,
  sharedStoryState: { adTracking: { isEnabled: false } },
};

export const setAutoplay = createAction('KIV_STORY/SET_AUTOPLAY', (autoplay: boolean) => withPayload({ autoplay }));
/**
 * Null takes back an earlier choice.
 */
export const setDefaultStory = createAction('KIV_STORY/SET_DEFAULT_STORY', (defaultStory: string | null) =>
  withPayload({ defaultStory }),
);
export const setAdtrackingStoryEnabled = createAction('KIV_STORY/SET_ADTRACKING_ENABLED', (isEnabled: boolean) =>
  withPayload({ isEnabled }),
);

export const kivStoryReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setAutoplay, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setDefaultStory, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setAdtrackingStoryEnabled, (state, { payload }) => {
      // Assigned on Immer's draft, which leaves the original untouched. Spreading this payload
      // like the others would put `isEnabled` at the top of the state.
      state.sharedStoryState.adTracking = payload;
    }),
);

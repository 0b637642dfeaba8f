/*
 * Holds the stories in display order, the ids of those read, and the story that a link wants
 * opened. Fetching and deciding happen in thunks elsewhere, which store their finished list here
 * in one piece. The reducers only replace fields, apart from marking a story as read, which adds
 * to a list.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { resetStateAfterLogout, withPayload } from '#/core/state/actionHelpers';
import type { KivStory } from './KivStory';

type KivStoryState = {
  /** Of this run and, once they are loaded, of earlier ones. */
  readStoryIDs: readonly string[];
  /** A story link has asked for `defaultStory`. */
  autoplay: boolean;
  /** The slug of the story to open first. */
  defaultStory: string | null;
  sharedStoryState: { adTracking: { isEnabled: boolean } };
  isLoading: boolean;
  /** In the order in which they show, the hidden ones included. */
  stories: readonly KivStory[];
};

declare module '#/core/state/types' {
  interface RootState {
    kivStory: KivStoryState;
  }
}

/**
 * An empty list with `isLoading` false is also the state before the first fetch.
 */
const initialState: KivStoryState = {
  readStoryIDs: [],
  autoplay: false,
  defaultStory: null,
  sharedStoryState: { adTracking: { isEnabled: false } },
  isLoading: false,
  stories: [],
};

/**
 * Adds to the id list only. The `wasViewed` of a story in `stories` was worked out when it was
 * built and doesn't change with it.
 */
export const markStoryAsRead = createAction('KIV_STORY/MARK_STORY_AS_READ', (storyID: string) =>
  withPayload({ storyID }),
);
/**
 * Replaces the list instead of merging, so ids marked earlier are lost unless the caller passes
 * them too.
 */
export const setReadStoryIDs = createAction('KIV_STORY/SET_READ_STORY_IDS', (storyIDs: readonly string[]) =>
  withPayload({ storyIDs }),
);
/**
 * The reducer spreads the payload into the state, so its key must match the name of the field. The
 * same holds for the default story, the stories and the loading flag.
 */
export const setAutoplay = createAction('KIV_STORY/SET_AUTOPLAY', (autoplay: boolean) => withPayload({ autoplay }));
export const setDefaultStory = createAction('KIV_STORY/SET_DEFAULT_STORY', (defaultStory: string | null) =>
  withPayload({ defaultStory }),
);
export const setAdtrackingStoryEnabled = createAction('KIV_STORY/SET_ADTRACKING_ENABLED', (isEnabled: boolean) =>
  withPayload({ isEnabled }),
);
export const setKivStories = createAction('KIV_STORY/SET_KIV_STORIES', (stories: readonly KivStory[]) =>
  withPayload({ stories }),
);
export const setKivStoriesLoading = createAction('KIV_STORY/SET_KIV_STORIES_LOADING', (isLoading: boolean) =>
  withPayload({ isLoading }),
);

/**
 * An id that is already listed returns the same state object, so subscribers see no change. A
 * logout keeps the read ids and the stories, but a link's request must not carry over to the next
 * customer.
 */
export const kivStoryReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(markStoryAsRead, (state, { payload: { storyID } }) =>
      state.readStoryIDs.includes(storyID) ? state : { ...state, readStoryIDs: [...state.readStoryIDs, storyID] },
    )
    .addCase(setReadStoryIDs, (state, { payload }) => ({ ...state, readStoryIDs: payload.storyIDs }))
    .addCase(setAutoplay, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setDefaultStory, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setAdtrackingStoryEnabled, (state, { payload }) => ({
      ...state,
      sharedStoryState: { adTracking: payload },
    }))
    .addCase(setKivStories, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setKivStoriesLoading, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(resetStateAfterLogout, (state) => ({ ...state, autoplay: false, defaultStory: null })),
);

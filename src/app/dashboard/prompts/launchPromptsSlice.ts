import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

type LaunchPromptsState = {
  /** Nobody knows yet whether something is to be put up. */
  isDeciding: boolean;
  /** Something lies over the home screen, or is about to open there. */
  isPromptUp: boolean;
  /** The keys of what this login has put up already. */
  shown: string[];
  /** One of them could have waited, so the others that can do wait. */
  hasInterrupted: boolean;
};

declare module '#/core/state/types' {
  interface RootState {
    launchPrompts: LaunchPromptsState;
  }
}

const initialState: LaunchPromptsState = { isDeciding: true, isPromptUp: false, shown: [], hasInterrupted: false };

export const setLaunchPromptState = createAction(
  'LAUNCH_PROMPTS/SET_STATE',
  withPayload<Pick<LaunchPromptsState, 'isDeciding' | 'isPromptUp'>>,
);
export const addShownPrompt = createAction('LAUNCH_PROMPTS/ADD_SHOWN', withPayload<string>);
export const setHasInterrupted = createAction('LAUNCH_PROMPTS/SET_HAS_INTERRUPTED');

export const launchPromptsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setLaunchPromptState, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(addShownPrompt, (state, { payload }) => {
      if (!state.shown.includes(payload)) state.shown.push(payload);
    })
    .addCase(setHasInterrupted, (state) => {
      state.hasInterrupted = true;
    }),
);

/*
 * Keeps in Redux which survey is on offer: a call's id and overlay flag for voice, a rate button
 * and tooltip for chat, and the channel of the latest inactive chat. Each action wraps its
 * arguments in a payload that the reducer copies into the state. Finishing a survey clears its
 * offer through setEnableChatSurveyEntry(false) or setSurveyCallSid(null), both dispatched by
 * useRenderQuestions.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

type ConversationSurveyState = {
  /**
   * Null when no call has a survey waiting, as at the start.
   */
  surveyCallSid: string | null;
  shouldShowVoiceSurveyOverlay: boolean;
  chatSurveyEntry: { shouldShowRateButton: boolean; shouldShowToolTip: boolean };
  latestChatInactiveChannelSid: string | null;
};

/**
 * Adds this slice to the RootState type, so selectors can read it under conversationSurvey; the
 * reducer has to be mounted under the same key.
 */
declare module '#/core/state/types' {
  interface RootState {
    conversationSurvey: ConversationSurveyState;
  }
}

const initialState: ConversationSurveyState = {
  surveyCallSid: null,
  shouldShowVoiceSurveyOverlay: false,
  chatSurveyEntry: { shouldShowRateButton: false, shouldShowToolTip: false },
  latestChatInactiveChannelSid: null,
};

/**
 * The payload key has to equal the state key, because the reducer spreads this payload straight
 * into the state.
 */
export const setShouldShowVoiceSurveyOverlay = createAction(
  'CONVERSATION_SURVEY/SHOULD_SHOW_VOICE_SURVEY_OVERLAY',
  (shouldShowVoiceSurveyOverlay: boolean) => withPayload({ shouldShowVoiceSurveyOverlay }),
);
/**
 * Sets the flag and the call together, so no subscriber sees a new flag beside the id of an
 * earlier call.
 */
export const setVoiceSurveyOverlayInfo = createAction(
  'CONVERSATION_SURVEY/SET_SHOW_VOICE_SURVEY_OVERLAY_INFO',
  (shouldShowVoiceSurveyOverlay: boolean, callSid: string | null) =>
    withPayload({ shouldShowVoiceSurveyOverlay, callSid }),
);
export const setSurveyCallSid = createAction(
  'CONVERSATION_SURVEY/SET_SURVEY_CALL_SID',
  (surveyCallSid: string | null) => withPayload({ surveyCallSid }),
);
export const setEnableChatSurveyEntry = createAction(
  'CONVERSATION_SURVEY/ENABLE_CHAT_SURVEY_ENTRY',
  (enable: boolean) => withPayload({ enable }),
);
export const setLatestChatInactiveChannelSid = createAction(
  'CONVERSATION_SURVEY/SET_LATEST_CHAT_INACTIVE_CHAT_CHANNEL_ID',
  (chatChannelSid: string | null) => withPayload({ chatChannelSid }),
);
/**
 * Lets the tooltip be dismissed while the rate button stays.
 */
export const setShowChatSurveyTooltip = createAction(
  'CONVERSATION_SURVEY/SET_SHOW_CHAT_SURVEY_TOOL_TIP',
  (shouldShowTooltip: boolean) => withPayload({ shouldShowTooltip }),
);

/**
 * The cases either return a new object or change the Immer draft in place; one case must not do
 * both.
 */
export const conversationSurveyReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setShouldShowVoiceSurveyOverlay, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setVoiceSurveyOverlayInfo, (state, { payload }) => {
      state.shouldShowVoiceSurveyOverlay = payload.shouldShowVoiceSurveyOverlay;
      // The payload says callSid and the state surveyCallSid, so this is assigned by name; a
      // spread would add a stray key.
      state.surveyCallSid = payload.callSid;
    })
    .addCase(setSurveyCallSid, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setEnableChatSurveyEntry, (state, { payload: { enable } }) => {
      // Switches both flags together: enabling brings back a tooltip that was dismissed before,
      // and disabling removes it along with the button.
      state.chatSurveyEntry = { shouldShowRateButton: enable, shouldShowToolTip: enable };
    })
    .addCase(setLatestChatInactiveChannelSid, (state, { payload }) => {
      state.latestChatInactiveChannelSid = payload.chatChannelSid;
    })
    .addCase(setShowChatSurveyTooltip, (state, { payload }) => {
      state.chatSurveyEntry.shouldShowToolTip = payload.shouldShowTooltip;
    }),
);

import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import type { ChatMessage } from './ChatMessage';
import { setUnreadChatCount } from './chatSlice';
import { failPending, type NewestPage, putNewest, putOlder, setDelivery, startFromPage } from './messageLists';

export type ChatV3State = {
  isInitialized: boolean;
  isConnectionFailed: boolean;
  isInChat: boolean;
  unreadCount: number;
  /** Of all the customer's conversations, newest first. */
  messages: ChatMessage[];
  /** What the customer has typed and not sent. It stays when the agent ends the chat, or the page is left. */
  draft: string;
  topic?: string;
  lastTopic?: string;
  /** Held while a conversation is open. */
  chatThreadId?: string;
  /** Absent until the newest page of the history is held, null after the oldest. */
  nextMessageId?: string | null;
};

declare module '#/core/state/types' {
  interface RootState {
    chatV3: ChatV3State;
  }
}

const initialState: ChatV3State = {
  isInitialized: false,
  isConnectionFailed: false,
  isInChat: false,
  unreadCount: 0,
  messages: [],
  draft: '',
};

const { setter, applySetter } = defineSetters<ChatV3State>('CHAT_V3');

export const setIsInitialized = setter('SET_IS_INITIALIZED', 'isInitialized');
export const setIsConnectionFailed = setter('SET_IS_CONNECTION_FAILED', 'isConnectionFailed');
export const setLastTopic = setter('SET_LAST_TOPIC', 'lastTopic');
export const setDraft = setter('SET_DRAFT', 'draft');
export const setTopic = setter('SET_TOPIC', 'topic');
export const setChatThreadId = setter('SET_CHAT_THREAD_ID', 'chatThreadId');
export const enterChat = createAction('CHAT_V3/ENTER_CHAT');
export const leaveChat = createAction('CHAT_V3/LEAVE_CHAT');
export const addUnreadCount = createAction('CHAT_V3/ADD_UNREAD_COUNT');
export const addMessage = createAction('CHAT_V3/ADD_MESSAGE', withPayload<ChatMessage>);
export const addHistoryPage = createAction(
  'CHAT_V3/ADD_HISTORY_PAGE',
  withPayload<{ messages: ChatMessage[]; nextMessageId: string | null }>,
);
export const setNewestPage = createAction('CHAT_V3/SET_NEWEST_PAGE', withPayload<NewestPage>);
/** Nobody was listening for a while, so the history has to be read again. */
export const markHistoryStale = createAction('CHAT_V3/MARK_HISTORY_STALE');
export const setMessageSending = createAction('CHAT_V3/SET_MESSAGE_SENDING', withPayload<ChatMessage>);
export const setMessageSent = createAction('CHAT_V3/SET_MESSAGE_SENT', withPayload<ChatMessage>);
export const setMessageFailed = createAction('CHAT_V3/SET_MESSAGE_FAILED', withPayload<ChatMessage>);
export const setConversationEnded = createAction('CHAT_V3/SET_CONVERSATION_ENDED');
export const reset = createAction('CHAT_V3/RESET');

export const chatV3Reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(enterChat, (state) => ({ ...state, isInChat: true, unreadCount: 0 }))
    .addCase(leaveChat, (state) => ({ ...state, isInChat: false }))
    // What the bank counts. In the open chat the customer is reading.
    .addCase(setUnreadChatCount, (state, { payload }) => {
      if (!state.isInChat) state.unreadCount = payload ?? 0;
    })
    .addCase(addUnreadCount, (state) => ({ ...state, unreadCount: state.unreadCount + 1 }))
    .addCase(addMessage, (state, { payload }) => putNewest(state.messages, payload))
    .addCase(addHistoryPage, (state, { payload }) => {
      putOlder(state.messages, payload.messages);
      state.nextMessageId = payload.nextMessageId;
    })
    .addCase(setNewestPage, (state, { payload }) => {
      startFromPage(state.messages, payload);
      state.nextMessageId = payload.nextMessageId;
    })
    .addCase(markHistoryStale, (state) => {
      delete state.nextMessageId;
    })
    .addCase(setMessageSending, (state, { payload }) => setDelivery(state.messages, payload._id, true, false))
    .addCase(setMessageSent, (state, { payload }) => setDelivery(state.messages, payload._id, false, true))
    .addCase(setMessageFailed, (state, { payload }) => setDelivery(state.messages, payload._id, false, false))
    .addCase(setConversationEnded, (state) => {
      state.lastTopic = state.topic ?? state.lastTopic;
      delete state.topic;
      delete state.chatThreadId;
      failPending(state.messages);
    })
    .addCase(reset, () => initialState)
    .addDefaultCase(applySetter),
);

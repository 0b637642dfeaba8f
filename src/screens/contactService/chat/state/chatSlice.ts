import { createAction, createReducer } from '@reduxjs/toolkit';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineSetters } from '#/core/state/defineSetters';
import type { ChatListEntry } from './ChatListEntry';
import type { ChatMessage } from './ChatMessage';
import { type ChatState, initialChatState, noActiveChat, noShownChat, noVisit, type UploadTimer } from './ChatState';
import { ChatScreenState, type VisibilityStatus } from './chatConstants';
import {
  failPending,
  findMessage,
  type NewestPage,
  putNewest,
  putOlder,
  setDelivery,
  startFromPage,
} from './messageLists';

const { setter, applySetter } = defineSetters<ChatState>('CHAT');

export const setActiveNextMessageId = setter('SET_ACTIVE_NEXT_MESSAGE_ID', 'activeNextMessageId');
export const setCanUserType = setter('SET_CAN_USER_TYPE', 'canUserType');
export const setChannelSid = setter('SET_CHANNEL_SID', 'channelSid');
export const setChatScreenState = setter('SET_CHAT_SCREEN_STATE', 'chatScreenState');
export const setChatThreadId = setter('SET_CHAT_THREAD_ID', 'chatThreadId');
export const setChatToken = setter('SET_CHAT_TOKEN', 'chatToken');
export const setConversations = setter('SET_CONVERSATIONS', 'conversations');
export const setCurrentActiveChat = setter('SET_CURRENT_ACTIVE_CHAT', 'currentActiveChat');
export const setErrorCode = setter('SET_ERROR_CODE', 'errorCode');
export const setHasChannelInit = setter('SET_HAS_CHANNEL_INIT', 'hasChannelInit');
export const setHasClientInit = setter('SET_HAS_CLIENT_INIT', 'hasClientInit');
export const setInactiveNextMessageId = setter('SET_INACTIVE_NEXT_MESSAGE_ID', 'inactiveNextMessageId');
export const setIsChatLoading = setter('SET_IS_CHAT_LOADING', 'isChatLoading');
export const setIsConnecting = setter('SET_IS_CONNECTING', 'isConnecting');
export const setIsLoadingMore = setter('SET_IS_LOADING_MORE', 'isLoadingMore');
export const setIsResumeChat = setter('SET_IS_RESUME_CHAT', 'isResumeChat');
export const setMembers = setter('SET_MEMBERS', 'members');
export const setShouldRefeshChatList = setter('SET_SHOULD_REFRESH_CHAT_LIST', 'shouldRefeshChatList');
export const setShouldShowMinimisedBar = setter('SET_SHOULD_SHOW_MINIMISED_BAR', 'shouldShowMinimisedBar');
export const setStaffIdentifier = setter('SET_STAFF_IDENTIFIER', 'staffIdentifier');
export const setTopic = setter('SET_TOPIC', 'topic');
export const setUnreadChatCount = setter('SET_UNREAD_CHAT_COUNT', 'unreadChatCount');
export const setVisibilityStatus = setter('SET_VISIBILITY_STATUS', 'visibilityStatus');

export const refreshingToken = createAction('CHAT/REFRESHING_TOKEN');
export const setEndChatInfo = createAction(
  'CHAT/SET_END_CHAT_INFO',
  (tempInactiveChannelSid: string | null, tempLatestMessage: ChatMessage | null) =>
    withPayload({ tempInactiveChannelSid, tempLatestMessage }),
);

export const addMessage = createAction('CHAT/ADD_MESSAGE', withPayload<ChatMessage>);
export const addOldMessages = createAction('CHAT/ADD_OLD_MESSAGES', withPayload<ChatMessage[]>);
export const setNewestPage = createAction('CHAT/SET_NEWEST_PAGE', withPayload<NewestPage>);
export const addInactiveMessages = createAction('CHAT/ADD_INACTIVE_MESSAGES', withPayload<ChatMessage[]>);
export const addInactiveMessagesToLast = createAction('CHAT/ADD_INACTIVE_MESSAGES_TO_LAST', withPayload<ChatMessage[]>);
export const setSystemMessage = createAction('CHAT/SET_SYSTEM_MESSAGE', withPayload<ChatMessage>);
export const updateMessageStatus = createAction(
  'CHAT/UPDATE_MESSAGE_STATUS',
  (id: string, pending: boolean, sent: boolean) => withPayload({ id, pending, sent }),
);
export const setMessageIsSentToTwilio = createAction(
  'CHAT/SET_MESSAGE_IS_SENT_TO_TWILIO',
  (id: string, isSentToTwilio: boolean) => withPayload({ id, isSentToTwilio }),
);
export const addTimeoutToChatFileUploadRequest = createAction(
  'CHAT/ADD_TIMEOUT_TO_FILE_UPLOAD_REQUEST',
  (id: string, timer: UploadTimer) => withPayload({ id, timer }),
);
export const removeTimeoutFromChatFileUploadRequest = createAction(
  'CHAT/REMOVE_TIMEOUT_FROM_FILE_UPLOAD_REQUEST',
  withPayload<string>,
);

/** Puts a conversation of the list on the screen. An ended one leaves the open one running behind it. */
export const showChat = createAction('CHAT/SHOW_CHAT', withPayload<ChatListEntry>);
/** The customer has written the first message of a new chat. */
export const setChatStarted = createAction('CHAT/SET_CHAT_STARTED');
export const setStateToResumeInactiveChat = createAction(
  'CHAT/SET_STATE_TO_RESUME_INACTIVE_CHAT',
  (
    messages: ChatMessage[],
    activeNextMessageId: string | null,
    isExistingChat: boolean,
    chatStatus: ChatLifecycleStatus,
    canUserType: boolean,
    visibilityStatus: VisibilityStatus,
  ) => withPayload({ messages, activeNextMessageId, isExistingChat, chatStatus, canUserType, visibilityStatus }),
);
export const setChatEnded = createAction('CHAT/SET_CHAT_ENDED');
export const updateUnsentMessageStatusWhenChatEnd = createAction('CHAT/UPDATE_UNSENT_MESSAGE_STATUS_WHEN_CHAT_END');
export const resetStateWhenEndChat = createAction('CHAT/RESET_STATE_WHEN_END_CHAT');
export const resetStateFromChatV2 = createAction('CHAT/RESET_STATE_FROM_CHAT_V2');
export const resetChatStateWithoutChatInfo = createAction('CHAT/RESET_CHAT_STATE_WITHOUT_CHAT_INFO');

export const setMessagesAndNexMessageIdForChatThreadId = createAction(
  'CHAT/SET_MESSAGES_AND_NEXT_MESSAGE_ID_FOR_THREAD',
  (messages: ChatMessage[], nextMessageId: string | null, threadId: string) =>
    withPayload({ messages, nextMessageId, threadId }),
);
export const addToSavedThreadIds = createAction('CHAT/ADD_TO_SAVED_THREAD_IDS', withPayload<string>);
export const removeElementWithIndexFromSavedThreadIds = createAction(
  'CHAT/REMOVE_FROM_SAVED_THREAD_IDS',
  withPayload<number>,
);
export const deleteChatThreadIdFromChatInfo = createAction('CHAT/DELETE_THREAD_FROM_CHAT_INFO', withPayload<string>);

const shownChatOf = ({ topic, chatThreadId, status }: ChatListEntry) => ({
  topic: { key: topic, infoText: '' },
  chatThreadId,
  chatStatus: status,
  isExistingChat: true,
});

export const chatReducer = createReducer(initialChatState, (builder) =>
  builder
    .addCase(setEndChatInfo, (state, { payload }) => {
      state.endChatInfo = payload;
    })
    .addCase(addMessage, (state, { payload }) => putNewest(state.messages, payload))
    .addCase(setSystemMessage, (state, { payload }) => putNewest(state.messages, payload))
    .addCase(addOldMessages, (state, { payload }) => putOlder(state.messages, payload))
    .addCase(setNewestPage, (state, { payload }) => {
      startFromPage(state.messages, payload);
      state.activeNextMessageId = payload.nextMessageId;
    })
    .addCase(addInactiveMessages, (state, { payload }) => putOlder(state.inactiveMessages, payload))
    .addCase(addInactiveMessagesToLast, (state, { payload }) => {
      state.inactiveMessages.unshift(...payload);
    })
    .addCase(updateMessageStatus, (state, { payload: { id, pending, sent } }) => {
      setDelivery(state.messages, id, pending, sent);
    })
    .addCase(setMessageIsSentToTwilio, (state, { payload }) => {
      const message = findMessage(state.messages, payload.id);
      if (message) message.isSentToTwilio = payload.isSentToTwilio;
    })
    .addCase(addTimeoutToChatFileUploadRequest, (state, { payload }) => {
      Object.assign(state.chatFileUploadTimeouts, { [payload.id]: payload.timer });
    })
    .addCase(removeTimeoutFromChatFileUploadRequest, (state, { payload }) => {
      delete state.chatFileUploadTimeouts[payload];
    })
    .addCase(showChat, (state, { payload: entry }) => {
      Object.assign(state, noVisit, shownChatOf(entry));
      if (entry.status === ChatLifecycleStatus.Active) {
        state.channelSid = entry.channelSid;
        state.currentActiveChat = entry;
      } else {
        const saved = state.chatInfo[entry.chatThreadId];
        state.inactiveMessages = saved?.messages ?? [];
        state.inactiveNextMessageId = saved?.nextMessageId ?? null;
      }
    })
    .addCase(setChatStarted, (state) => {
      state.isExistingChat = true;
      state.chatStatus = ChatLifecycleStatus.Active;
      state.chatScreenState = ChatScreenState.Initialized;
    })
    .addCase(setStateToResumeInactiveChat, (state, { payload }) => {
      Object.assign(state, payload, { inactiveMessages: [], inactiveNextMessageId: null });
      state.chatScreenState = ChatScreenState.Initialized;
    })
    .addCase(setChatEnded, (state) => {
      const { messages, activeNextMessageId, chatFileUploadTimeouts } = state;
      Object.assign(state, noActiveChat, { chatFileUploadTimeouts });
      state.inactiveMessages = messages;
      state.inactiveNextMessageId = activeNextMessageId;
      state.chatStatus = ChatLifecycleStatus.Dead;
      state.canUserType = false;
    })
    .addCase(updateUnsentMessageStatusWhenChatEnd, (state) => failPending(state.inactiveMessages))
    .addCase(resetStateWhenEndChat, (state) => {
      const isReadingAnother = state.chatStatus === ChatLifecycleStatus.Dead;
      Object.assign(state, noActiveChat, isReadingAnother ? {} : { ...noShownChat, ...noVisit });
    })
    .addCase(resetStateFromChatV2, (state) => {
      Object.assign(state, noVisit);
      if (state.chatStatus === ChatLifecycleStatus.Active) return;
      const behind = state.currentActiveChat;
      Object.assign(state, behind ? shownChatOf(behind) : { ...noShownChat, ...noActiveChat });
    })
    .addCase(resetChatStateWithoutChatInfo, (state) => {
      Object.assign(state, noActiveChat, noShownChat, noVisit);
    })
    .addCase(setMessagesAndNexMessageIdForChatThreadId, (state, { payload: { threadId, ...saved } }) => {
      state.chatInfo[threadId] = saved;
    })
    .addCase(addToSavedThreadIds, (state, { payload }) => {
      state.savedThreadIds = [...state.savedThreadIds.filter((id) => id !== payload), payload];
    })
    .addCase(removeElementWithIndexFromSavedThreadIds, (state, { payload }) => {
      state.savedThreadIds.splice(payload, 1);
    })
    .addCase(deleteChatThreadIdFromChatInfo, (state, { payload }) => {
      delete state.chatInfo[payload];
    })
    .addDefaultCase(applySetter),
);

/*
 * Keeps copies of ended chats in the state, up to config.maxSavedConversations. savedThreadIds
 * holds their order, oldest first, and the messages are stored by thread id. Make room with
 * checkAndCleanChatInfo before calling writeDataToChatInfo.
 */
import { config } from '#/core/config/config';
import type { AppThunk } from '#/core/state/types';
import {
  addToSavedThreadIds,
  deleteChatThreadIdFromChatInfo,
  removeElementWithIndexFromSavedThreadIds,
  setMessagesAndNexMessageIdForChatThreadId,
} from '../../state/chatSlice';

/** The greeting and the topic line of a resume. */
const OPENING_LENGTH = 2;

export const cleanChatInfoWithThreadId =
  (threadId: string): AppThunk =>
  (dispatch, getState) => {
    const index = getState().chat.savedThreadIds.indexOf(threadId);
    // The thread may not have been saved, in which case indexOf gives -1 and there is no entry to
    // remove.
    if (index >= 0) dispatch(removeElementWithIndexFromSavedThreadIds(index));
    dispatch(deleteChatThreadIdFromChatInfo(threadId));
  };

/** Makes room for the chat on the screen: its own older copy goes, or else the oldest. */
export const checkAndCleanChatInfo = (): AppThunk => (dispatch, getState) => {
  const { chatThreadId, savedThreadIds } = getState().chat;
  const [oldest] = savedThreadIds;
  if (!chatThreadId || !oldest || savedThreadIds.length < config.maxSavedConversations) return;
  // With a maximum of 2 and A, B saved, C pushes out A, while saving B again removes just B's
  // older copy.
  dispatch(cleanChatInfoWithThreadId(savedThreadIds.includes(chatThreadId) ? chatThreadId : oldest));
};

export const writeDataToChatInfo = (): AppThunk => (dispatch, getState) => {
  const { chatThreadId, inactiveMessages, inactiveNextMessageId, isResumeChat } = getState().chat;
  if (!chatThreadId) return;
  // The opening is at the front of the list: 22 messages during a resume are saved as 20.
  const messages = inactiveMessages.slice(isResumeChat ? OPENING_LENGTH : 0);
  dispatch(setMessagesAndNexMessageIdForChatThreadId(messages, inactiveNextMessageId, chatThreadId));
  dispatch(addToSavedThreadIds(chatThreadId));
};

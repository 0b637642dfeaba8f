/*
 * Brings the conversation list and its configuration from the server into the store, and marks
 * conversations as read there. After one thread is marked, the list is read again so that the
 * unread count follows; after marking everything, only the refresh flag is raised.
 */
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import type { ChatListEntry } from '../state/ChatListEntry';
import { getConversationChatListFromGql, markConversationReadInGql } from '../state/chatApi';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { setConversations, setShouldRefeshChatList, setUnreadChatCount } from '../state/chatSlice';
import { applyConfigItems } from '../state/configItems';

const LIST_SIZE = 50;

/**
 * Reads the latest conversations, which channels are on offer and how much is unread. Gives the conversation that is
 * still open.
 */
export const refreshContactCentre =
  (listSize = LIST_SIZE): AppThunk<Promise<ChatListEntry | undefined>> =>
  async (dispatch) => {
    // LIST_SIZE is the least that is asked for: 20 becomes 50, while 80 stays 80.
    const { conversations, configItems } = await getConversationChatListFromGql(Math.max(listSize, LIST_SIZE));
    dispatch(applyConfigItems(configItems));
    dispatch(setConversations(conversations.map((entry) => ({ ...entry, status: entry.chatLifeCycleStatus }))));
    // Counts only the conversations on this page: 2, 0 and 3 unread give 5.
    dispatch(setUnreadChatCount(conversations.reduce((sum, { unreadCount }) => sum + unreadCount, 0)));

    // If several are active, the first in the server's order is taken.
    const open = conversations.find(({ chatLifeCycleStatus }) => chatLifeCycleStatus === ChatLifecycleStatus.Active);
    if (!open) return undefined;
    const { topic, message, date, chatThreadId, channelSid } = open;
    return { topic, message, date, chatThreadId, channelSid, status: ChatLifecycleStatus.Active };
  };

/** Without a thread id, everything. A failure only leaves the messages unread. */
export const markChatRead =
  (chatThreadId?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await markConversationReadInGql(chatThreadId);
      dispatch(setShouldRefeshChatList(true));
      // This read can fail after the thread has been marked; the same catch covers it.
      if (chatThreadId) await dispatch(refreshContactCentre());
    } catch (error) {
      Logger.warn(error, {}, CHAT_LOGGER_TAG);
    }
  };

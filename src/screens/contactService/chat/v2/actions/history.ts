/*
 * Loads pages of messages from the API into the chat state, backwards from a cursor or, after a
 * new connection, from the newest page. Active and ended chats have separate lists and cursors,
 * and the chat's status picks the pair. After the request the thread id is compared with the one
 * from before it, so a late answer does not land in another chat.
 */
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { getChatMessagesFromAPI } from '../../service/getChatMessagesFromAPI';
import { ChatErrorCodes } from '../../state/ChatErrorCodes';
import type { ChatState } from '../../state/ChatState';
import * as chat from '../../state/chatSlice';
import { getSettledIds } from '../../state/messageLists';
import { chatError } from './chatError';

const isActive = ({ chatStatus }: ChatState) => chatStatus === ChatLifecycleStatus.Active;

const cursorOf = (state: ChatState) => (isActive(state) ? state.activeNextMessageId : state.inactiveNextMessageId);

export const retrievePreviousMessages = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { chatThreadId } = getState().chat;
  if (!chatThreadId) return;
  const input = { chatThreadId, nextMessageId: cursorOf(getState().chat) };
  const page = await getChatMessagesFromAPI(input, getState).catch((error: unknown) => {
    throw chatError(ChatErrorCodes.unableToRetrieveMessages, error);
  });

  // By now the customer may be reading another chat, or this one may have ended.
  const state = getState().chat;
  if (state.chatThreadId !== chatThreadId) return;
  // The status is looked at again here: a chat that ended during the request gets its cursor and
  // messages on the inactive side, although the request used the active cursor.
  dispatch((isActive(state) ? chat.setActiveNextMessageId : chat.setInactiveNextMessageId)(page.nextMessageId));
  dispatch((isActive(state) ? chat.addOldMessages : chat.addInactiveMessages)(page.messages));
};

/** Reads what was written to the open conversation while the app was not connected to it. */
export const catchUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { chatThreadId, messages } = getState().chat;
  if (!chatThreadId) return;

  const page = await getChatMessagesFromAPI({ chatThreadId }, getState);
  if (getState().chat.chatThreadId !== chatThreadId || !isActive(getState().chat)) return;
  // The settled ids come from the list as it was before the request, so a message that settles
  // while the page is under way is not among them.
  dispatch(chat.setNewestPage({ ...page, settledIds: getSettledIds(messages) }));
};

export const loadMorePreviousMessages = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // The flag goes up before the first wait, so a second call during a load returns at once.
  // Without a cursor there is nothing older to ask for.
  if (getState().chat.isLoadingMore || !cursorOf(getState().chat)) return;
  dispatch(chat.setIsLoadingMore(true));
  await dispatch(retrievePreviousMessages()).finally(() => dispatch(chat.setIsLoadingMore(false)));
};

/*
 * Starts, continues and ends the live conversation, and reads its pages into the chatV3 state.
 * Continuing is a start with a known thread, and each start leads through the connection, whose
 * listener then feeds messages and the end into the store. Connection and start throw when they
 * fail, and reportConnectionFailure turns such an error into the state that offers a retry. Pages
 * are read apart from the connection, so what changed during a request has to be considered.
 */
import { AppError } from '#/core/errors/AppError';
import { Logger } from '#/core/log/Logger';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import type { AppThunk } from '#/core/state/types';
import type { ChannelMessage } from '#/platform/chat/types';
import * as survey from '../../survey/conversationSurveySlice';
import { createOpening, toChatMessage, translationOf } from '../service/chatMessages';
import { followConversation } from '../service/followConversation';
import { getChatMessagesFromAPI } from '../service/getChatMessagesFromAPI';
import { TwilioChatService } from '../service/TwilioChatService';
import { ChatErrorCodes } from '../state/ChatErrorCodes';
import { getChatTokenFromGql, getConversationChatListFromGql, startChatConversationFromGql } from '../state/chatApi';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { setChannelSid, setShouldRefeshChatList } from '../state/chatSlice';
import * as chatV3 from '../state/chatV3Slice';
import { findMessage, getSettledIds } from '../state/messageLists';
import { getContactTopic } from '../state/topics';

const receiveMessage =
  (received: ChannelMessage): AppThunk =>
  (dispatch, getState) => {
    // Taken before the message is added. Afterwards findMessage would find it each time, and no
    // reply would count as new.
    const { messages, isInChat } = getState().chatV3;
    const message = toChatMessage(getState(), received);
    dispatch(chatV3.addMessage(message));

    // A system message, one the customer sent, or one that is already in the list is added without
    // being counted. A second delivery of the same reply therefore leaves the number as it is.
    const isNewReply = !message.system && !message.sent && !findMessage(messages, message._id);
    if (!isNewReply || isInChat) return;
    dispatch(chatV3.addUnreadCount());
    dispatch(setShouldRefeshChatList(true));
  };

const handleEnd =
  (sid: string): AppThunk =>
  (dispatch) => {
    // Closed first, so that the ended conversation reports nothing more while the state below
    // changes.
    TwilioChatService.shutdownInstance();
    dispatch(setChannelSid(null));
    dispatch(chatV3.setConversationEnded());
    // Tells the survey which conversation ended. The sid comes from the connection, as the one in
    // the state has just been cleared.
    dispatch(survey.setLatestChatInactiveChannelSid(sid));
    dispatch(survey.setEnableChatSurveyEntry(true));
    dispatch(setShouldRefeshChatList(true));
  };

export const connectTwilioConversation =
  (sid: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // One connection at a time: the former one goes before a token is fetched for the next.
    TwilioChatService.shutdownInstance();
    await TwilioChatService.syncClient(await getChatTokenFromGql());
    const listener = {
      onMessage: (message: ChannelMessage) => dispatch(receiveMessage(message)),
      onEnded: () => dispatch(handleEnd(sid)),
    };
    // The listener is in place before the channel is joined. The sid is stored after this, so if
    // following fails it isn't set.
    await dispatch(followConversation(sid, listener));
    dispatch(setChannelSid(sid));
    await TwilioChatService.makeChannelJoin();
  };

/** The chat then offers to try again, which starts from what the bank has. */
export const reportConnectionFailure =
  (error: unknown): AppThunk =>
  (dispatch, getState) => {
    // A logout can cut off a request that is under way. Without a session there is nobody to offer
    // a retry to, so the error is dropped.
    if (!hasCustomerSessionSelector(getState())) return;
    Logger.warn(error, {}, CHAT_LOGGER_TAG);
    dispatch(chatV3.setIsConnectionFailed(true));
  };

export const startConversation =
  (topic: string, chatThreadId?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The bank may get another topic than the one chosen. The opening and the state below keep the
    // chosen one.
    const sentTopic = getContactTopic(topic, getState().kivPlus.hasKivPlus);
    // One that gives way to this ends without a word.
    TwilioChatService.shutdownInstance();
    // Until the bank has answered, the messages and the topic stay as they were, so a refused
    // start adds no opening.
    const started = await startChatConversationFromGql(sentTopic, chatThreadId);
    if (!started) throw new AppError(ChatErrorCodes.unableToStartConversation);

    for (const message of createOpening(translationOf(getState()), topic).reverse())
      dispatch(chatV3.addMessage(message));
    // Set before connecting, so the topic is known even if the connection then fails.
    dispatch(chatV3.setTopic(topic));
    dispatch(survey.setEnableChatSurveyEntry(false));
    dispatch(setShouldRefeshChatList(true));
    await dispatch(connectTwilioConversation(started.sid));
    // Comes last, so a new thread id in the state means that the connection was made as well.
    dispatch(chatV3.setChatThreadId(started.chatThreadId));
  };

/** Takes up the latest enquiry again, under its topic. */
export const continueConversation = (): AppThunk<Promise<void>> => async (dispatch) => {
  // Asks for a single entry, the first of the list. An empty list is an error, as there is nothing
  // to continue.
  const [latest] = (await getConversationChatListFromGql(1)).conversations;
  if (!latest) throw new AppError(ChatErrorCodes.unableResumeConversation);
  await dispatch(startConversation(latest.topic, latest.chatThreadId));
};

export const fetchNewestPage = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Noted before the request. A message that settles while the page is on its way is not among
  // these ids, so the reducer can tell it from those that were settled before.
  const settledIds = getSettledIds(getState().chatV3.messages);
  dispatch(chatV3.setNewestPage({ ...(await getChatMessagesFromAPI({}, getState)), settledIds }));
};

export const fetchOlderPage = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { nextMessageId } = getState().chatV3;
  // Nothing older is known, so no request is made.
  if (!nextMessageId) return;
  // If this was asked for from one position and the list has since been given another, the page
  // would not join on, and it is dropped.
  const page = await getChatMessagesFromAPI({ nextMessageId }, getState);
  // After a new connection the list may begin elsewhere.
  if (getState().chatV3.nextMessageId === nextMessageId) dispatch(chatV3.addHistoryPage(page));
};

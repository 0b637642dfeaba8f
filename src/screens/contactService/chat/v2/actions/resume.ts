/*
 * Takes up a conversation again, either an ended one or the open one after a login. An ended chat
 * goes in two steps: first an opening and the input are put under the old messages, then the first
 * message moves the whole list to the active side and connects. isResumeChat marks the time
 * between the two. The login path connects in the background and checks between its steps whether
 * the customer has opened a chat.
 */
import { config } from '#/core/config/config';
import { AppError } from '#/core/errors/AppError';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import type { AppThunk } from '#/core/state/types';
import { createOpening, translationOf } from '../../service/chatMessages';
import { refreshContactCentre } from '../../service/contactCentreActions';
import { TwilioChatService } from '../../service/TwilioChatService';
import { ChatErrorCodes } from '../../state/ChatErrorCodes';
import type { ChatMessage } from '../../state/ChatMessage';
import { getActiveChatByCustomerFromGql } from '../../state/chatApi';
import { CHAT_LOGGER_TAG, VisibilityStatus } from '../../state/chatConstants';
import * as chat from '../../state/chatSlice';
import { chatError } from './chatError';
import { checkAndShutdownTwilioInstance, connectToClient, getChatToken, syncTwilioChannel } from './connectionSteps';
import { whileLoading } from './opening';
import { markFailed, markSending, subscribeFileUploadCompletedEvent } from './sending';
import { connectForSending } from './starting';

/** Brings the input back under an ended chat. The conversation itself starts with the first message. */
export const checkAndResumeInactiveChat = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { topic, isChatLoading, isResumeChat } = getState().chat;
  // isResumeChat keeps a second opening from being added, and isChatLoading turns away a call
  // while prepare is still running.
  if (!topic || isChatLoading || isResumeChat) return;

  const prepare = async () => {
    // The code is set in the state rather than thrown, and prepare stops before it has changed the
    // connection or the messages.
    if (await getActiveChatByCustomerFromGql()) return void dispatch(chat.setErrorCode(ChatErrorCodes.hasOnGoingChat));
    checkAndShutdownTwilioInstance();
    // Without the old sid, the connect for the first message asks for a channel instead of going
    // back to the ended one.
    dispatch(chat.setChannelSid(null));
    if (!getState().chat.chatToken) await dispatch(getChatToken());
    if (!hasCustomerSessionSelector(getState())) return;
    dispatch(chat.addInactiveMessagesToLast(createOpening(translationOf(getState()), topic.key)));
    dispatch(chat.setCanUserType(true));
    // The flag belongs with the opening added above: writeDataToChatInfo goes by it when it cuts
    // those two messages off again.
    dispatch(chat.setIsResumeChat(true));
  };
  await dispatch(whileLoading(prepare)).catch((error: unknown) => {
    throw chatError(ChatErrorCodes.unableResumeConversation, error);
  });
};

export const resumeInactiveChatForFirstMessage =
  (message: ChatMessage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { chatThreadId, inactiveMessages, inactiveNextMessageId: cursor } = getState().chat;
    if (!chatThreadId) return;

    const { Active } = ChatLifecycleStatus;
    // The list is newest first, so the new message goes in front of the opening and the history.
    const messages = [message, ...inactiveMessages];
    dispatch(chat.setStateToResumeInactiveChat(messages, cursor, true, Active, true, VisibilityStatus.FOREGROUND));
    dispatch(chat.setIsResumeChat(false));
    dispatch(markSending(message._id));
    // On success the message is connected for but not yet sent; sending is left to the caller.
    // connectForSending reports failure by returning false, so the message is marked here before
    // the error is thrown.
    if (await dispatch(connectForSending())) return;

    dispatch(markFailed(message._id));
    throw new AppError(ChatErrorCodes.unableResumeConversation);
  };

/** Takes up the open conversation behind the minimised bar. It stands back once the customer opens a chat. */
export const resumeChatAfterLogin = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  TwilioChatService.shutdownInstance();
  dispatch(chat.resetChatStateWithoutChatInfo());
  // Evaluated anew at each call, since a chat can be opened during a wait. The status counts as
  // well as the visibility, because openChatV2Screen shows an ended chat without bringing it to
  // the front.
  const isScreenOpen = () => getState().chat.visibilityStatus !== null || getState().chat.chatStatus !== null;

  try {
    const open = await dispatch(refreshContactCentre());
    // The refresh above runs even when the setting is off; what is skipped is the connection.
    if (!config.enableResumeChatAfterLogin || !open || isScreenOpen()) return;
    await dispatch(getChatToken(false));
    await dispatch(connectToClient(false));
    if (isScreenOpen()) return;
    await dispatch(syncTwilioChannel(open.channelSid, false));
    if (!TwilioChatService.isChannelReady() || isScreenOpen()) return;

    // The conversation is put in the state only once its channel is ready, so a failed attempt
    // brings up no minimised bar.
    dispatch(chat.showChat(open));
    dispatch(subscribeFileUploadCompletedEvent());
    dispatch(chat.setVisibilityStatus(VisibilityStatus.MINIMISED));
    dispatch(chat.setShouldShowMinimisedBar(true));
  } catch (error) {
    // An error after a logout is dropped silently. With a session it is logged, and in neither
    // case does it reach the caller.
    if (hasCustomerSessionSelector(getState())) Logger.error(error, {}, CHAT_LOGGER_TAG);
  }
};

/*
 * Sends texts and attachments and keeps the status of their messages in step. A text goes straight
 * to the channel. An attachment is uploaded first and then waits for a server event that names its
 * message; the event handler matches it to the open conversation and passes the file on to the
 * channel. A timer per message in chatFileUploadTimeouts limits that wait, and isSentToTwilio
 * keeps a repeated event from sending the file twice.
 */
import { config } from '#/core/config/config';
import type { ServerEvent } from '#/core/events/ServerEvent';
import { Event, FileUploadEventConversationType, FileUploadEventStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { subscribeNotification, unsubscribeNotification } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import type { OutgoingMedia } from '#/platform/chat/types';
import { toOutgoingMedia, uploadFileTransfer } from '../../files/fileTransfer';
import { reportRefusedFile } from '../../files/reportRefusedFile';
import { TwilioChatService } from '../../service/TwilioChatService';
import type { ChatMessage } from '../../state/ChatMessage';
import { CHAT_LOGGER_TAG } from '../../state/chatConstants';
import {
  addTimeoutToChatFileUploadRequest,
  removeTimeoutFromChatFileUploadRequest,
  setMessageIsSentToTwilio,
  updateMessageStatus,
} from '../../state/chatSlice';
import { findMessage } from '../../state/messageLists';

/**
 * The two flags are pending and sent: true and false while under way, false and false after a
 * failure, false and true once delivered.
 */
export const markSending = (id: string) => updateMessageStatus(id, true, false);
export const markFailed = (id: string) => updateMessageStatus(id, false, false);
const markDelivered = (id: string) => updateMessageStatus(id, false, true);

const stopWaitingForUpload =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    // clearTimeout accepts undefined, so a message without a timer needs no check.
    clearTimeout(getState().chat.chatFileUploadTimeouts[id]);
    dispatch(removeTimeoutFromChatFileUploadRequest(id));
  };

export const handleTimeoutWaitingForFileUploadReadyEvent =
  (id: string): AppThunk =>
  (dispatch, getState) => {
    // A message that is no longer pending keeps its status; the timer's entry is removed either
    // way.
    if (findMessage(getState().chat.messages, id)?.pending) dispatch(markFailed(id));
    dispatch(removeTimeoutFromChatFileUploadRequest(id));
  };

export const uploadMediaToServer =
  ({ _id: id, media }: ChatMessage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The thread comes from currentActiveChat, because the chatThreadId of the state can belong to
    // an older chat that is being read.
    const { channelSid, currentActiveChat } = getState().chat;
    const chatThreadId = currentActiveChat?.chatThreadId;
    const { customerId } = getState().auth;
    // If any part is missing, the message fails visibly and no upload is tried.
    if (!media || !chatThreadId || !channelSid || !customerId) return void dispatch(markFailed(id));

    // The wait of an earlier try must not fail this one.
    dispatch(stopWaitingForUpload(id));
    dispatch(markSending(id));
    try {
      await uploadFileTransfer({ customerId, file: media, chatThreadId, chatChannelId: channelSid, chatMessageId: id });
      const giveUp = () => dispatch(handleTimeoutWaitingForFileUploadReadyEvent(id));
      // The wait begins after the upload has finished, so a slow upload does not use it up. Until
      // the event or this timer comes, the message stays pending.
      dispatch(addTimeoutToChatFileUploadRequest(id, setTimeout(giveUp, config.conversationUploadFileWaitingTime)));
    } catch {
      dispatch(markFailed(id));
    }
  };

/** Never throws: the message shows what became of it. */
export const sendMessageToChannel =
  (message: ChatMessage): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The status is left as it is when there is no channel, so a caller that has marked the
    // message as sending must mark it failed itself, as resumeInactiveChatForFirstMessage does.
    if (!TwilioChatService.isChannelReady()) return;
    if (message.media) return dispatch(uploadMediaToServer(message));

    dispatch(markSending(message._id));
    try {
      await TwilioChatService.sendMessageToChannel(message._id, message.text);
      dispatch(markDelivered(message._id));
    } catch {
      dispatch(markFailed(message._id));
    }
  };

export const sendMediaMessageToChannel =
  (id: string, media: OutgoingMedia): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Raised before the wait, so that a second event during the send is turned away. A failure
    // lowers it again, and a later event can then have another try.
    dispatch(setMessageIsSentToTwilio(id, true));
    try {
      await TwilioChatService.sendMediaMessageToChannel(id, media);
      dispatch(markDelivered(id));
    } catch {
      dispatch(markFailed(id));
      dispatch(setMessageIsSentToTwilio(id, false));
    }
  };

/** A file that is reported ready after the wait has run out is still sent. */
export const fileUploadCompletedEventHandler =
  ({ payload }: ServerEvent<'FileUploadCompletedEvent'>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (payload?.conversationType !== FileUploadEventConversationType.Chat) return;
    const { chatDetails, uploadStatus, uploadId } = payload;
    if (!chatDetails || !uploadStatus) return;

    const { messages, channelSid, currentActiveChat } = getState().chat;
    // The chat on the screen may be an older one.
    const chatThreadId = currentActiveChat?.chatThreadId;
    // An unknown message id yields the empty object, so media is undefined and the event ends in
    // the warning below.
    const { _id: id = '', media, isSentToTwilio } = findMessage(messages, chatDetails.chatMessageId ?? '') ?? {};
    const isSameChatChannel = chatDetails.chatChannelId === channelSid && chatDetails.chatThreadId === chatThreadId;
    const isHavingChat = Boolean(chatThreadId && channelSid && media) && TwilioChatService.isChannelReady();
    // isHavingChat already covers media, but Boolean() does not narrow its type; the test of media
    // itself does that for toOutgoingMedia.
    if (!isSameChatChannel || !isHavingChat || !media || isSentToTwilio) {
      const data = { isSameChatChannel, isHavingChat, isSentToTwilio };
      return Logger.warn('Unable to send media message', data, CHAT_LOGGER_TAG);
    }

    dispatch(stopWaitingForUpload(id));
    // A ready event without an uploadId has nothing to send and falls through to the failure
    // below.
    if (uploadStatus === FileUploadEventStatus.FileReady && uploadId) {
      return dispatch(sendMediaMessageToChannel(id, toOutgoingMedia(uploadId, payload, media)));
    }
    dispatch(markFailed(id));
    dispatch(reportRefusedFile());
  };

/**
 * The connecting flows subscribe once the channel is ready, and handleChannelInactive takes the
 * subscription back when the chat ends.
 */
export const subscribeFileUploadCompletedEvent = () =>
  subscribeNotification(Event.FileUploadCompletedEvent, fileUploadCompletedEventHandler);

export const unscribeFileUploadCompletedEvent = () =>
  unsubscribeNotification(Event.FileUploadCompletedEvent, fileUploadCompletedEventHandler);

/*
 * Sends the customer's messages and records in the store how each one fares. A draft becomes a
 * message bound to the current conversation and joins the timeline first; deliver then marks it as
 * sending and, depending on how transmit ends, as sent or failed. Plain text goes straight to
 * Twilio, while a file is first uploaded and has to pass the bank's check. A failed send shows up
 * as the state of the message, not as an error to the caller, and a resend runs the same delivery
 * again.
 */
import { config } from '#/core/config/config';
import type { ServerEventHandler } from '#/core/events/ServerEvent';
import { Event, FileUploadEventStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { subscribeNotification, unsubscribeNotification } from '#/core/state/appSlice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { toOutgoingMedia, type UploadOutcome, uploadFileTransfer } from '../files/fileTransfer';
import { reportRefusedFile } from '../files/reportRefusedFile';
import { createCustomerMessage, type MessageDraft } from '../service/chatMessages';
import { TwilioChatService } from '../service/TwilioChatService';
import type { ChatMedia, ChatMessage } from '../state/ChatMessage';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { addMessage, setMessageFailed, setMessageSending, setMessageSent } from '../state/chatV3Slice';

/** Resolves with the bank's verdict on the file. It listens from before the upload, which the verdict can overtake. */
const uploadAndAwaitCheck =
  (chatMessageId: string, file: ChatMedia): AppThunk<Promise<UploadOutcome>> =>
  async (dispatch, getState) => {
    const { auth, chat, chatV3 } = getState();
    const [customerId, chatChannelId, chatThreadId] = [auth.customerId, chat.channelSid, chatV3.chatThreadId];
    // The upload needs all three ids, so a missing one fails here, before anything is subscribed.
    if (!customerId || !chatChannelId || !chatThreadId) throw new Error('No conversation is open.');

    // A Promise runs its executor at once, so the empty function is already replaced when the
    // handler or the timer can call it.
    let settle: (outcome?: UploadOutcome) => void = () => {};
    const checked = new Promise<UploadOutcome | undefined>((resolve) => {
      settle = resolve;
    });
    const handler: ServerEventHandler<'FileUploadCompletedEvent'> = ({ payload }) => {
      // The event also arrives for other uploads, so only the verdict that carries this message's
      // id settles the wait.
      if (payload?.chatDetails?.chatMessageId === chatMessageId) settle(payload);
    };
    let timer: ReturnType<typeof setTimeout> | undefined;

    dispatch(subscribeNotification(Event.FileUploadCompletedEvent, handler));
    try {
      await uploadFileTransfer({ customerId, file, chatThreadId, chatChannelId, chatMessageId });
      // The wait is counted from the end of the upload, so a slow upload does not use it up. If
      // the verdict came first, the promise is already resolved and a late call changes nothing.
      timer = setTimeout(() => settle(), config.conversationUploadFileWaitingTime);
      const outcome = await checked;
      if (!outcome) throw new Error('The file was not checked in time.');
      return outcome;
    } finally {
      clearTimeout(timer);
      dispatch(unsubscribeNotification(Event.FileUploadCompletedEvent, handler));
    }
  };

const transmit =
  ({ _id: id, text, media, chatThreadId }: ChatMessage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!media) return TwilioChatService.sendMessageToChannel(id, text);

    const outcome = await dispatch(uploadAndAwaitCheck(id, media));
    // A ready file without an upload id counts as refused too, because the outgoing media is built
    // from that id.
    if (outcome.uploadStatus !== FileUploadEventStatus.FileReady || !outcome.uploadId) {
      dispatch(reportRefusedFile());
      throw new Error('The bank refused the file.');
    }
    // The upload and check take time, and the customer may be in another conversation by now. The
    // message keeps the thread id it was written under, so a file does not land in the wrong one.
    if (getState().chatV3.chatThreadId !== chatThreadId) throw new Error('The conversation ended during the check.');
    await TwilioChatService.sendMediaMessageToChannel(id, toOutgoingMedia(outcome.uploadId, outcome, media));
  };

const deliver =
  (message: ChatMessage): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setMessageSending(message));
    try {
      await dispatch(transmit(message));
      dispatch(setMessageSent(message));
    } catch (error) {
      Logger.warn(error, {}, CHAT_LOGGER_TAG);
      dispatch(setMessageFailed(message));
    }
  };

export function useChatMessageSender({ customerId }: { customerId: string | null }) {
  const dispatch = useTypedDispatch();
  const chatThreadId = useTypedSelector((state) => state.chatV3.chatThreadId);

  function sendMessages(drafts: readonly MessageDraft[]) {
    if (!customerId) return;
    for (const draft of drafts) {
      const message = { ...createCustomerMessage(customerId, draft), chatThreadId };
      dispatch(addMessage(message));
      // Deliveries are not awaited, so a file that waits for its check does not hold up the text
      // after it.
      void dispatch(deliver(message));
    }
  }

  return { sendMessages, resendMessage: (message: ChatMessage) => void dispatch(deliver(message)) };
}

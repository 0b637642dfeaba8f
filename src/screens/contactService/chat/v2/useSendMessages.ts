/*
 * Sends what the customer writes, for the first time or once more. A new message resumes an
 * inactive chat where that is called for. Otherwise it joins the list first and then takes the
 * same path as a repeated one: marked as sending, connected, handed to the channel, or marked as
 * failed. The hook's functions return nothing to wait for, so the outcome shows in the state of
 * the message.
 */
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { createCustomerMessage, type MessageDraft } from '../service/chatMessages';
import type { ChatMessage } from '../state/ChatMessage';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { addMessage, setChatStarted } from '../state/chatSlice';
import { resumeInactiveChatForFirstMessage } from './actions/resume';
import { markFailed, markSending, sendMessageToChannel } from './actions/sending';
import { connectForSending } from './actions/starting';

const deliver =
  (message: ChatMessage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Read when delivery begins, so a chat that sendNewMessage has just started counts. With
    // another status the message keeps the mark it has.
    if (getState().chat.chatStatus !== ChatLifecycleStatus.Active) return;
    dispatch(markSending(message._id));
    if (await dispatch(connectForSending())) await dispatch(sendMessageToChannel(message));
    else dispatch(markFailed(message._id));
  };

export const sendNewMessage =
  (message: ChatMessage): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Both values are from before the message is added, so null below means that no chat had
    // started yet.
    const { isResumeChat, chatStatus } = getState().chat;
    if (isResumeChat) {
      // Both handlers belong to one `then`: the second sees a failed resume, while an error from
      // sendMessageToChannel goes on to whoever dispatched this.
      return dispatch(resumeInactiveChatForFirstMessage(message)).then(
        () => dispatch(sendMessageToChannel(message)),
        // The step that gave up has told the customer.
        (error: unknown) => Logger.warn(error, {}, CHAT_LOGGER_TAG),
      );
    }
    dispatch(addMessage(message));
    // From now on, leaving the screen keeps the chat and what is still being sent.
    if (chatStatus === null) dispatch(setChatStarted());
    await dispatch(deliver(message));
  };

export function useSendMessages({ customerId }: { customerId: string | null }) {
  const dispatch = useTypedDispatch();

  return {
    sendMessage(draft: MessageDraft) {
      if (customerId) void dispatch(sendNewMessage(createCustomerMessage(customerId, draft)));
    },
    resendMessage: (message: ChatMessage) => void dispatch(deliver(message)),
  };
}

import { useRef, useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { ErrorService } from '#/core/errors/ErrorService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { refreshContactCentre } from '../service/contactCentreActions';
import { ChatErrorCodes } from '../state/ChatErrorCodes';
import { SYSTEM_IDENTITY } from '../state/chatConstants';
import type { ChatV3State } from '../state/chatV3Slice';
import { useMarkRead } from '../useMarkRead';
import {
  continueConversation,
  fetchNewestPage,
  fetchOlderPage,
  reportConnectionFailure,
  startConversation,
} from './conversationActions';
import { useChatMessageSender } from './useChatMessageSender';
import { useStartUpChat } from './useStartUpChat';

export type ChatOpening = {
  topic?: string;
  /** The ended conversation that is taken up again under the topic. */
  chatThreadId?: string;
};

/** Nobody has written since it began, so it gives way to another. */
export function isUnused({ messages }: Pick<ChatV3State, 'messages'>): boolean {
  const latest = messages.find(({ system, user }) => system || user._id !== SYSTEM_IDENTITY);
  return latest?.system === true;
}

/** The history is read after the connection stands, so that no message falls between the two. */
const openChat =
  (startUpChat: () => Promise<void>, { topic, chatThreadId }: ChatOpening): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isConnected = getState().chatV3.chatThreadId !== undefined;
    await Promise.all([startUpChat(), isConnected || dispatch(refreshContactCentre())]);
    if (getState().chatV3.nextMessageId === undefined) await dispatch(fetchNewestPage());

    const { chatV3, contactCentreConfig } = getState();
    const isWanted = chatThreadId ? chatThreadId === chatV3.chatThreadId : topic === (chatV3.topic ?? chatV3.lastTopic);
    const isFree = !chatV3.chatThreadId || (!isWanted && isUnused(chatV3));
    const canStart = isFree && !chatV3.isConnectionFailed && contactCentreConfig.isChatAvailable;
    if (topic && canStart) await dispatch(startConversation(topic, chatThreadId));
  };

/** The customer's conversations as one timeline. With a topic, a new one starts unless one is under way. */
export function useChat(opening: ChatOpening = {}) {
  const dispatch = useTypedDispatch();
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const { messages, chatThreadId, nextMessageId, isConnectionFailed } = useTypedSelector((state) => state.chatV3);
  const startUpChat = useStartUpChat();
  const sender = useChatMessageSender({ customerId });
  const [isLoading, setIsLoading] = useState(true);
  const [isStarting, setIsStarting] = useState(opening.topic !== undefined);
  const [isFetchingMessages, setIsFetchingMessages] = useState(false);
  const isBusy = useRef(false);

  async function recover(error: unknown) {
    dispatch(reportConnectionFailure(error));
    // Another phone has opened a conversation meanwhile, so the customer goes on in that one.
    const isTaken = ErrorService.getErrorCode(error) === ChatErrorCodes.hasOnGoingChat;
    if (isTaken) await dispatch(openChat(startUpChat, {})).catch((again) => dispatch(reportConnectionFailure(again)));
  }

  async function load(work: AppThunk<Promise<void>>, startsConversation = true) {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsLoading(true);
    setIsStarting(startsConversation);
    await dispatch(work).catch(recover);
    isBusy.current = false;
    setIsLoading(false);
  }

  function fetchMoreMessages() {
    if (isFetchingMessages || !nextMessageId) return;
    setIsFetchingMessages(true);
    void dispatch(fetchOlderPage()).finally(() => setIsFetchingMessages(false));
  }

  const reconnect = () => void load(openChat(startUpChat, opening), opening.topic !== undefined);
  useEffectOnce(reconnect);
  useMarkRead(messages);

  return {
    ...sender,
    isLoading,
    /** What is loading is a conversation that begins or goes on. */
    isStarting: isLoading && isStarting,
    isConnectionFailed,
    isInputReady: chatThreadId !== undefined,
    isFetchingMessages,
    messages,
    fetchMoreMessages,
    reconnect,
    selectTopic: (topic: string) => void load(startConversation(topic)),
    continueLastTopic: () => void load(continueConversation()),
  };
}

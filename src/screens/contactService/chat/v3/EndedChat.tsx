/*
 * Shows one ended conversation from its history, read page by page into the component and not into
 * the store of the live chat. Going on with it first asks the bank whether another conversation is
 * in use. If so, an alert says so and the customer stays here; otherwise onContinue hands over to
 * the caller. A failed page puts a notice with a retry in place of the button.
 */
import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import type { ChatMessagesInput } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { ChatPage } from '../ChatPage';
import { ChatNotice } from '../input/ChatNotice';
import { ChatView } from '../messages/ChatView';
import { refreshContactCentre } from '../service/contactCentreActions';
import { getChatMessagesFromAPI } from '../service/getChatMessagesFromAPI';
import { ChatErrorCodes } from '../state/ChatErrorCodes';
import type { ChatListEntry } from '../state/ChatListEntry';
import type { ChatMessage } from '../state/ChatMessage';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { getTopicText } from '../state/getTopicText';
import { useMarkRead } from '../useMarkRead';
import { isUnused } from './useChat';
import '../service/texts';
import '../texts';

/**
 * nextMessageId points to the page that follows, and null says that there is none.
 */
type History = { messages: ChatMessage[]; nextMessageId: string | null };

/**
 * A thunk for the sake of getState, which the request needs. It changes nothing in the store.
 */
const readPage =
  (input: ChatMessagesInput): AppThunk<Promise<History>> =>
  (_dispatch, getState) =>
    getChatMessagesFromAPI(input, getState);

function useHistory(chatThreadId: string) {
  const dispatch = useTypedDispatch();
  // Empty until the first page is here. An undefined nextMessageId therefore means that nothing
  // has been read yet, which is different from null at the end of the history.
  const [{ messages, nextMessageId }, setHistory] = useState<Partial<History>>({});
  const [isFetching, setIsFetching] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  function fetchMore() {
    // Compared with null on purpose: undefined has to pass, or the first page would never be asked
    // for.
    if (isFetching || nextMessageId === null) return;
    setIsFetching(true);
    setHasFailed(false);
    // The new page goes behind what is shown: 30 messages and a page of 20 make 50. The page's
    // nextMessageId replaces the old one. After a failure both stay, so the retry asks for the
    // same page again.
    void dispatch(readPage({ chatThreadId, nextMessageId }))
      .then((page) => setHistory({ ...page, messages: [...(messages ?? []), ...page.messages] }))
      .catch((error: unknown) => {
        Logger.warn(error, {}, CHAT_LOGGER_TAG);
        setHasFailed(true);
      })
      .finally(() => setIsFetching(false));
  }
  // The first page is loaded by the same function as the later ones, and so gets the same notice
  // and retry.
  useEffectOnce(fetchMore);

  return { messages: messages ?? [], isFetching, hasFailed, fetchMore };
}

type Props = { chat: ChatListEntry; onContinue: () => void };

/** Whether another conversation is open, in which somebody has written since it began or was taken up again. */
const isInAnotherChat =
  (chatThreadId: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const open = await dispatch(refreshContactCentre());
    // Nothing open, or this very conversation open, stands in no way, and the messages needn't be
    // read.
    if (!open || open.chatThreadId === chatThreadId) return false;
    // Without a nextMessageId this reads the first page, and isUnused judges by that page alone.
    return !isUnused(await dispatch(readPage({ chatThreadId: open.chatThreadId })));
  };

/** A customer has one open conversation at most. Another one would open in this one's place, so they are told of it. */
function useContinue({ chat: { chatThreadId }, onContinue }: Props) {
  const dispatch = useTypedDispatch();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [isAsking, setIsAsking] = useState(false);

  async function goOn() {
    setIsAsking(true);
    // If the bank doesn’t answer, the chat itself says so, and offers to try again.
    const isTaken = await dispatch(isInAnotherChat(chatThreadId)).catch(() => false);
    // Done before either outcome, so the button no longer shows the wheel when the alert opens.
    setIsAsking(false);
    if (isTaken) openErrorAlert({ errorCodeToTranslate: ChatErrorCodes.hasOnGoingChat });
    else onContinue();
  }

  return { goOn, isAsking, errorAlert };
}

/** A conversation that is over, by itself. It needs no connection. */
export function EndedChat(props: Props) {
  const { chatThreadId, topic } = props.chat;
  const t = useTranslation();
  const { goOn, isAsking, errorAlert } = useContinue(props);
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const { messages, isFetching, hasFailed, fetchMore } = useHistory(chatThreadId);
  // Runs with an empty list at first and again with the messages as pages arrive.
  useMarkRead(messages, chatThreadId);

  // A retry clears hasFailed, which brings the button back while the page loads. The same notice
  // serves a failed first page and a failed older one.
  return (
    <ChatPage
      subtitle={getTopicText(t, topic)}
      hasEnded={false}
      toolbar={
        hasFailed ? (
          <ChatNotice text={t('contactService.chat.errors.history.description')} onRetry={fetchMore} />
        ) : (
          <Button label={t('contactService.chat.v3.continue')} isLoading={isAsking} onPress={goOn} />
        )
      }
    >
      <ChatView
        customerId={customerId}
        messages={messages}
        isLive={false}
        isFetchingMessages={isFetching}
        onFetchMore={fetchMore}
      />
      {errorAlert}
    </ChatPage>
  );
}

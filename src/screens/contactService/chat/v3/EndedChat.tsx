import { useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import type { ChatMessagesInput } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { ChatPage } from '../ChatPage';
import { ChatNotice } from '../input/ChatNotice';
import { ChatView } from '../messages/ChatView';
import { getChatMessagesFromAPI } from '../service/getChatMessagesFromAPI';
import type { ChatListEntry } from '../state/ChatListEntry';
import type { ChatMessage } from '../state/ChatMessage';
import { CHAT_LOGGER_TAG } from '../state/chatConstants';
import { getTopicText } from '../state/getTopicText';
import { useMarkRead } from '../useMarkRead';
import '../service/texts';
import '../texts';

type History = { messages: ChatMessage[]; nextMessageId: string | null };

const readPage =
  (input: ChatMessagesInput): AppThunk<Promise<History>> =>
  (_dispatch, getState) =>
    getChatMessagesFromAPI(input, getState);

function useHistory(chatThreadId: string) {
  const dispatch = useTypedDispatch();
  const [{ messages, nextMessageId }, setHistory] = useState<Partial<History>>({});
  const [isFetching, setIsFetching] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  function fetchMore() {
    if (isFetching || nextMessageId === null) return;
    setIsFetching(true);
    setHasFailed(false);
    void dispatch(readPage({ chatThreadId, nextMessageId }))
      .then((page) => setHistory({ ...page, messages: [...(messages ?? []), ...page.messages] }))
      .catch((error: unknown) => {
        Logger.warn(error, {}, CHAT_LOGGER_TAG);
        setHasFailed(true);
      })
      .finally(() => setIsFetching(false));
  }
  useEffectOnce(fetchMore);

  return { messages: messages ?? [], isFetching, hasFailed, fetchMore };
}

type Props = { chat: ChatListEntry; onContinue: () => void };

/** A conversation that is over, by itself. It needs no connection. */
export function EndedChat({ chat: { chatThreadId, topic }, onContinue }: Props) {
  const t = useTranslation();
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const { messages, isFetching, hasFailed, fetchMore } = useHistory(chatThreadId);
  useMarkRead(messages, chatThreadId);

  return (
    <ChatPage
      subtitle={getTopicText(t, topic)}
      hasEnded={false}
      toolbar={
        hasFailed ? (
          <ChatNotice text={t('contactService.chat.errors.history.description')} onRetry={fetchMore} />
        ) : (
          <Button label={t('contactService.chat.v3.continue')} onPress={onContinue} />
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
    </ChatPage>
  );
}

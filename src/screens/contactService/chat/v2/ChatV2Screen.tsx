import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { ChatLifecycleStatus } from '#/core/graphql/schema.generated';
import { type ScreenProps, SwitchRoutes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { ChatPage } from '../ChatPage';
import { ChatView } from '../messages/ChatView';
import { useChatClient } from '../service/useChatClient';
import { ChatScreenState } from '../state/chatConstants';
import { getTopicText } from '../state/getTopicText';
import { useIsChatV3 } from '../useIsChatV3';
import { useMarkRead } from '../useMarkRead';
import { ChatV3 } from '../v3/ChatV3Screen';
import { EndedChat } from '../v3/EndedChat';
import { clearStateExitChatV2Screen } from './actions/ending';
import { loadMorePreviousMessages } from './actions/history';
import { openChatV2Screen } from './actions/opening';
import { ChatErrorAlert } from './ChatErrorAlert';
import { ChatV2Toolbar, isShownAsEnded } from './ChatV2Toolbar';
import { useSendMessages } from './useSendMessages';

/** Outside the logged-in stack no `ChatContainer` looks after the token. */
function TokenKeeper() {
  useChatClient();
  return null;
}

function ChatComponent({ route }: ScreenProps<'ChatV2'>) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const chat = useTypedSelector((state) => state.chat);
  const customerId = useTypedSelector((state) => state.auth.customerId);
  const isInApp = useTypedSelector((state) => state.app.currentSwitchRoute === SwitchRoutes.LoggedInStack);
  const { sendMessage, resendMessage } = useSendMessages({ customerId });

  const isDead = chat.chatStatus === ChatLifecycleStatus.Dead;
  const messages = isDead ? chat.inactiveMessages : chat.messages;
  const isUnopened = !isDead && chat.chatScreenState !== ChatScreenState.Initialized;

  const open = useEffectEvent(() => dispatch(openChatV2Screen(route.params)));
  // Before anything is drawn, so that the page opens with its topic and its buttons.
  useLayoutEffect(() => {
    void open();
    return () => dispatch(clearStateExitChatV2Screen());
  }, [dispatch]);
  // In its first moment the page still holds the chat that was open before.
  const wantedId = route.params?.chat?.chatThreadId ?? chat.chatThreadId;
  useMarkRead(wantedId && wantedId === chat.chatThreadId ? messages : [], wantedId ?? undefined);

  return (
    <ChatPage
      subtitle={chat.topic ? chat.topic.infoText || getTopicText(t, chat.topic.key) : undefined}
      hasEnded={isShownAsEnded(chat)}
      toolbar={chat.topic && <ChatV2Toolbar onSend={sendMessage} />}
    >
      <ChatView
        customerId={customerId}
        messages={messages}
        isLive={!isDead}
        isFetchingMessages={chat.isLoadingMore}
        onFetchMore={() => void dispatch(loadMorePreviousMessages())}
        onResend={isDead ? undefined : resendMessage}
      />
      <FullScreenLoadingOverlay isVisible={chat.isChatLoading} />
      <ChatErrorAlert isScreenEmpty={isUnopened} />
      {!isInApp && <TokenKeeper />}
    </ChatPage>
  );
}

/**
 * There is one connection to the chat service, so a customer of the newer chat gets that here too. What has ended is
 * read by itself, until they go on with it.
 */
export function ChatV2Screen({ route }: ScreenProps<'ChatV2'>) {
  const isChatV3 = useIsChatV3();
  const [isContinued, setIsContinued] = useState(false);
  const { chat, topic } = route.params ?? {};
  const ended = chat?.status === ChatLifecycleStatus.Dead ? chat : undefined;

  if (!isChatV3) return <ChatComponent route={route} />;
  if (ended && !isContinued) return <EndedChat chat={ended} onContinue={() => setIsContinued(true)} />;
  return <ChatV3 topic={ended?.topic ?? topic?.key} chatThreadId={ended?.chatThreadId} />;
}

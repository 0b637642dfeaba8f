/*
 * Lays out the chat page: banner, conversation and toolbar, all fed by one view model from
 * useChatView. The middle shows messages as soon as there are some, then a wheel while loading,
 * and the welcome when loading has brought none. The toolbar follows its own flag, so it can
 * change while the conversation stays.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ChatBanner } from '../ChatBanner';
import { ChatPage } from '../ChatPage';
import { ChatView } from '../messages/ChatView';
import { getTopicText } from '../state/getTopicText';
import { ChatInputToolbar, LoadingToolbar } from './ChatInputToolbar';
import type { ChatOpening } from './useChat';
import { useChatBanner } from './useChatBanner';
import { useChatView } from './useChatView';
import '../texts';

const TICKS_ICON_SIZE = 10;

function Welcome() {
  const t = useTranslation();

  return (
    <View style={styles.welcome}>
      <Illustration imageType="chatWelcome" style={styles.picture} />
      <Text type="H3BoldBlack" textAlign="center">
        {t('contactService.chat.v3.welcome.title')}
      </Text>
      <Text type="Label1LightGrey700" textAlign="center" mt="XS">
        {t('contactService.chat.v3.welcome.description')}
      </Text>
    </View>
  );
}

/**
 * Takes the opening as its props and hands it on whole, so that it can also be used without a
 * route.
 */
export function ChatV3(opening: ChatOpening) {
  const t = useTranslation();
  const chat = useChatView(opening);
  const banner = useChatBanner();
  // The topic of the running chat goes before the last one. It appears in the subtitle while the
  // customer can write.
  const topic = useTypedSelector(({ chatV3 }) => chatV3.topic ?? chatV3.lastTopic);
  // Messages that are already here let hasEnded be true during a reload: not ready, not starting,
  // three messages and isLoading true gives true. With no message it waits until isLoading is
  // false.
  const hasMessages = chat.messages.length > 0;
  // What is known of an ended conversation holds while the bank is asked again.
  const hasEnded = !chat.isInputReady && !chat.isStarting && (hasMessages || !chat.isLoading);

  // Without an input toolbar, LoadingToolbar fills in if there are messages. With none, the
  // toolbar is false and the wheel or the welcome stands in the middle instead.
  return (
    <ChatPage
      subtitle={chat.isInputReady ? getTopicText(t, topic) : undefined}
      hasEnded={hasEnded}
      toolbar={
        chat.showInputToolbar ? <ChatInputToolbar chat={chat} /> : hasMessages && <LoadingToolbar hasEnded={hasEnded} />
      }
    >
      <ChatBanner {...banner} />
      {hasMessages ? (
        <ChatView
          customerId={chat.customerId}
          messages={chat.messages}
          isLive={chat.isInputReady}
          isFetchingMessages={chat.isFetchingMessages}
          onFetchMore={chat.fetchMoreMessages}
          onResend={chat.resendMessage}
          ticksSize={TICKS_ICON_SIZE}
        />
      ) : chat.isLoading ? (
        // Without a word yet, a long list of topics may take the toolbar's place.
        <View style={styles.loading}>
          <LoadingWheel />
        </View>
      ) : (
        <Welcome />
      )}
    </ChatPage>
  );
}

/**
 * The route may come without params. The topic is then undefined and the chat opens without a
 * chosen one.
 */
export function ChatV3Screen({ route }: ScreenProps<'ChatV3'>) {
  return <ChatV3 topic={route.params?.topic} />;
}

/**
 * The picture may shrink, so that on a low screen it gives up height before the words below it do.
 */
const styles = StyleSheet.create({
  welcome: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacings.M },
  picture: { flexShrink: 1, maxHeight: 150 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

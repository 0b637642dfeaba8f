/*
 * Shows a conversation as an inverted list: the data runs newest first, and index 0 stands at the
 * bottom. Each row gets its older and newer neighbours, from which it derives day lines and the
 * grouping of bubbles. The view keeps no messages itself and asks for older ones through
 * onFetchMore. A new message of the customer, or a greeting, brings the list back to the bottom;
 * others leave the position alone and are announced when the conversation is live.
 */
import { useEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import { getSystemText } from '../service/chatMessages';
import type { ChatMessage } from '../state/ChatMessage';
import { ChatMessageBubble } from './ChatMessageBubble';
import { ResendMessageView } from './ResendMessageView';
import { TypingIndicator } from './TypingIndicator';
import '#/components/calendar/texts';
import '../texts';

/**
 * Five minutes in milliseconds. Messages at 10:00 and 10:04 can share a group; at 10:00 and 10:05
 * they cannot, as the comparison is strict.
 */
const GROUP_GAP = 5 * 60_000;

/**
 * What ChatView hands on to each row unchanged.
 */
type Shared = { customerId: string | null; onResend?: (message: ChatMessage) => void; ticksSize?: number };
type RowProps = Shared & { message: ChatMessage; older?: ChatMessage; newer?: ChatMessage };

/**
 * Days are compared by toHongKongDay, as in DayLine, so that the place of a line and the word for
 * today follow one calendar. Without an older message the result is undefined, so the oldest
 * loaded row gets a line.
 */
const isSameDay = (a: ChatMessage, b?: ChatMessage) => b && toHongKongDay(a.createdAt) === toHongKongDay(b.createdAt);

/**
 * The gap is measured between neighbours, not from the start of the group: 10:00, 10:04 and 10:08
 * form one group. Only b is tested for being a system line, because MessageRow asks only about
 * messages that are not. A missing neighbour ends the group.
 */
const isSameGroup = (a: ChatMessage, b?: ChatMessage) =>
  b?.user._id === a.user._id && !b.system && Math.abs(a.createdAt.getTime() - b.createdAt.getTime()) < GROUP_GAP;

function DayLine({ date }: { date: Date }) {
  const t = useTranslation();
  const { getLocalisedFormat } = useDayjsi18n();
  const isToday = useHongKongToday() === toHongKongDay(date);

  return (
    <Text type="Label2BoldBlack" textAlign="center" mt="L">
      {isToday ? t('calendar.relativeUnit.today') : getLocalisedFormat('dayMonthYear', date)}
    </Text>
  );
}

/** It changes its language with the app. */
function SystemLine({ topic }: { topic?: string }) {
  // The words are built from the topic at each render; message.text holds those from when the
  // message was made.
  const t = useTranslation();
  return (
    <View style={styles.systemLine}>
      <View style={styles.rule} />
      <View style={styles.systemText}>
        <Text type="Label2LightGrey700" textAlign="center">
          {getSystemText(t, topic)}
        </Text>
      </View>
      <View style={styles.rule} />
    </View>
  );
}

function MessageRow({ message, older, newer, customerId, onResend, ticksSize }: RowProps) {
  const isOwn = message.user._id === customerId;
  // An attachment of a kind that the app cannot show leaves nothing of its message.
  const isEmpty = !message.text && !message.media;

  // The inversion concerns the order of rows; inside a row things still run from top to bottom.
  // The day line does not depend on isEmpty, so a day keeps its line even if its first message
  // shows nothing.
  return (
    <View>
      {!isSameDay(message, older) && <DayLine date={message.createdAt} />}
      {message.system && <SystemLine topic={message.topic} />}
      {!message.system && !isEmpty && (
        <ChatMessageBubble
          message={message}
          isOwn={isOwn}
          startsGroup={!isSameGroup(message, older)}
          endsGroup={!isSameGroup(message, newer)}
          ticksSize={ticksSize}
        >
          <ResendMessageView
            currentMessage={message}
            nextMessage={newer}
            position={isOwn ? 'right' : 'left'}
            onResend={onResend}
          />
        </ChatMessageBubble>
      )}
    </View>
  );
}

type Props = Shared & {
  /** Newest first. */
  messages: readonly ChatMessage[];
  isFetchingMessages: boolean;
  onFetchMore: () => void;
  /** Whether the open conversation is the one on show, so that its typing belongs here. */
  isLive: boolean;
};

/** The conversation of either generation. It grows from the bottom, and asks for older pages at its top. */
export function ChatView({ messages, isFetchingMessages, onFetchMore, isLive, ...shared }: Props) {
  const t = useTranslation();
  const list = useRef<FlatList<ChatMessage>>(null);
  const [newest, secondNewest] = messages;
  const isOwn = newest?.user._id === shared.customerId;
  // A conversation that the customer opens begins with its topic and a greeting.
  const isGreeting = secondNewest?.system && !newest?.system;
  // An id and not the list itself, so that older pages, added at the far end, do not move the
  // view. For a greeting over a topic line it is the greeting's id; once an agent writes, the
  // second newest is no longer a system line and it becomes undefined.
  const broughtUpId = isOwn || isGreeting ? newest?._id : undefined;

  useAnnouncement(isLive && !isOwn ? newest?.text : undefined);
  // They may have been reading something older.
  useEffect(() => {
    // Offset 0 is the bottom, since the list is inverted.
    if (broughtUpId) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [broughtUpId]);

  // The inversion also swaps the ends: the header, with the typing, stands at the bottom, and the
  // footer, with the wheel, at the top. onEndReached fires within half a visible length of the
  // top.
  return (
    <FlatList
      ref={list}
      inverted
      role="log"
      aria-label={t('contactService.chat.conversation')}
      tabIndex={0}
      data={messages}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item, index }) => (
        <MessageRow {...shared} message={item} older={messages[index + 1]} newer={messages[index - 1]} />
      )}
      initialNumToRender={14}
      onEndReached={onFetchMore}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={isLive ? TypingIndicator : undefined}
      ListFooterComponent={
        isFetchingMessages ? (
          <View style={styles.loading}>
            <LoadingWheel size={Spacings.L} />
          </View>
        ) : undefined
      }
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      testID="ChatView"
    />
  );
}

const styles = StyleSheet.create({
  content: { padding: Spacings.M },
  loading: { paddingVertical: Spacings.M },
  systemLine: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingTop: Spacings.SM },
  systemText: { flexShrink: 1 },
  rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: Colors.Supporting.grey300 },
});

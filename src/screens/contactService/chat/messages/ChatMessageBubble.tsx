/*
 * Lays out one chat message: the customer's own on the right, any other on the left beside an
 * avatar column. The caller works out ownership and grouping; from these and the delivery state
 * the bubble decides whether avatar, name, time and status icon appear. Media stands above text,
 * and children come last, under the details.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { ChatMessage } from '../state/ChatMessage';
import { AgentAvatar, AVATAR_SIZE } from './AgentAvatar';
import { getIconStatus, IconMessageStatus, IconStatus } from './IconMessageStatus';
import { MessageMediaView } from './MessageMediaView';
import { useFriendlyName } from './useFriendlyName';

type Props = {
  message: ChatMessage;
  isOwn: boolean;
  /** Messages that one sender wrote in one go share an avatar and a time. */
  startsGroup: boolean;
  endsGroup: boolean;
  ticksSize?: number;
  children?: ReactNode;
};

/**
 * A component of its own, because the name hook may not be called conditionally and own messages
 * need no name.
 */
function SenderName({ identity }: { identity: string }) {
  return <Text type="Label3LightGrey700">{useFriendlyName(identity)} ·</Text>;
}

export function ChatMessageBubble({ message, isOwn, startsGroup, endsGroup, ticksSize, children }: Props) {
  const { getLocalisedFormat } = useDayjsi18n();
  // Undefined for messages of others, which makes the status icon draw nothing.
  const status = isOwn ? getIconStatus(message) : undefined;
  // A pending or failed message shows its details even in the middle of a group. If the second of
  // three grouped own messages has failed, the second and third show a time, the first does not.
  const isUndelivered = status !== undefined && status !== IconStatus.SENT;

  // The avatar column keeps its width when it is empty, so that the later bubbles of a group stay
  // in line with the first.
  return (
    <View style={[styles.row, isOwn && styles.ownRow, startsGroup && styles.firstRow]}>
      {!isOwn && <View style={styles.avatar}>{startsGroup && <AgentAvatar />}</View>}
      <View style={[styles.column, isOwn && styles.ownColumn]}>
        <View style={[styles.bubble, isOwn ? styles.own : styles.theirs, message.media && styles.frame]}>
          {message.media && <MessageMediaView media={message.media} />}
          {message.text ? (
            <Text type="Label1LightBlack" selectable>
              {message.text}
            </Text>
          ) : null}
        </View>
        {(endsGroup || isUndelivered) && (
          <View style={styles.details}>
            {!isOwn && <SenderName identity={message.user._id} />}
            <Text type="Label3LightGrey700">{getLocalisedFormat('time', message.createdAt)}</Text>
            <IconMessageStatus iconStatus={status} size={status === IconStatus.SENT ? ticksSize : undefined} />
          </View>
        )}
        {children}
      </View>
    </View>
  );
}

/**
 * firstRow and frame follow row and bubble in the style arrays, so their paddings win.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.S, paddingTop: Spacings.XS, paddingRight: Spacings.XL },
  ownRow: { justifyContent: 'flex-end', paddingRight: 0, paddingLeft: AVATAR_SIZE + Spacings.L },
  firstRow: { paddingTop: Spacings.SM },
  avatar: { width: AVATAR_SIZE },
  column: { flex: 1, alignItems: 'flex-start' },
  ownColumn: { alignItems: 'flex-end' },
  bubble: {
    maxWidth: '100%',
    paddingVertical: Spacings.S + Spacings.XXS,
    paddingHorizontal: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
  },
  frame: { paddingVertical: Spacings.XS, paddingHorizontal: Spacings.XS },
  own: { backgroundColor: Colors.Supporting.grey100 },
  theirs: { backgroundColor: Colors.Supporting.highlight },
  details: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS, margin: Spacings.XS, marginBottom: 0 },
});

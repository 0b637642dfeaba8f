/*
 * Shows one notification, which opens on a press and offers marking as read and deletion behind a
 * swipe or the button at its end. Whether the actions show is decided by the parent through
 * isRevealed, and the row only asks for a change. Opening, marking and deleting all pass through
 * one runner that lets a single action work at a time. Two refs carry what a press must know
 * without causing a render: whether an action is under way and whether the touch was a swipe.
 */
import './texts';
import { useRef } from 'react';
import { PanResponder, Pressable, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useFont } from '#/designKit/typography/useFont';
import {
  markNotificationAsRead,
  openNotificationFromNotificationList,
} from '../push/openNotificationFromNotificationList';
import type { ListedNotificationFragment } from './centre.generated';
import { deleteNotification, toRecord } from './notificationActions';

const DOT_SIZE = 8;
const SWIPE_DISTANCE = 16;

type Props = {
  notification: ListedNotificationFragment;
  /** Its actions show. A swipe reveals them, and so does the button at its end. */
  isRevealed: boolean;
  onReveal: (isRevealed: boolean) => void;
};

export function NotificationRow({ notification, isRevealed, onReveal }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const dates = useDayjsi18n();
  // Used to centre the dot on one line of text: a line height of 24 gives a top margin of (24 - 8)
  // / 2 = 8.
  const { lineHeight } = useFont('Label1LightBlack');
  const isBusy = useRef(false);
  const hasSwiped = useRef(false);
  const { id, title, body, createdAt, isRead } = notification;

  const swipe = PanResponder.create({
    // Takes the touch only for a clearly horizontal move, so the list can still scroll. A move of
    // 20 across and 5 down exceeds max(16, 10) and counts as a swipe; 30 across and 20 down stays
    // below max(16, 40) and does not.
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > Math.max(SWIPE_DISTANCE, 2 * Math.abs(dy)),
    // Each new touch starts without the mark of an earlier swipe. Returning false leaves the touch
    // to the buttons inside the row.
    onStartShouldSetPanResponderCapture: () => {
      hasSwiped.current = false;
      return false;
    },
    onPanResponderGrant: () => {
      hasSwiped.current = true;
    },
    // The direction decides: moving left has a negative speed and reveals the actions, moving
    // right hides them. At speed 0 nothing changes.
    onPanResponderMove: (_, { vx }) => vx !== 0 && onReveal(vx < 0),
  });

  // Hides the actions first, even when another action is still running and this one is dropped.
  // The flag is released on success and failure alike, so a failed deletion does not block the
  // row.
  function run(action: () => Promise<unknown>) {
    onReveal(false);
    if (isBusy.current) return;
    isBusy.current = true;
    void action().finally(() => {
      isBusy.current = false;
    });
  }

  // The order matters: the click after a swipe is used up first, then a press on an open row only
  // closes it, and only a closed row opens its notification.
  function press() {
    // A browser ends a swipe of the mouse with a click.
    if (hasSwiped.current) hasSwiped.current = false;
    else if (isRevealed) onReveal(false);
    else run(() => dispatch(openNotificationFromNotificationList(toRecord(notification))));
  }

  // The actions come last so that they lie above the message. Their container lets touches through
  // beside the buttons, so the uncovered part of the row can still be pressed.
  return (
    <View style={styles.row} {...swipe.panHandlers}>
      <Pressable role="button" onPress={press} style={styles.message}>
        <View style={styles.dotColumn}>
          {!isRead && (
            <View
              role="img"
              aria-label={t('notifications.centre.unread')}
              style={[styles.dot, { marginTop: (lineHeight - DOT_SIZE) / 2 }]}
            />
          )}
        </View>
        <View style={styles.texts}>
          <Text type={isRead ? 'Label1MediumBlack' : 'Label1BoldBlack'}>{title}</Text>
          <Text type="Label1LightBlack">{body}</Text>
          <Text type="Label2LightGrey700" mt="XS">
            {dates.getLocalisedFormat('timeDayMonthYear', createdAt)}
          </Text>
        </View>
      </Pressable>
      <PressableOpacity
        aria-label={t('notifications.centre.actions', { title })}
        aria-expanded={isRevealed}
        onPress={() => onReveal(!isRevealed)}
        rootStyle={styles.more}
      >
        <Icon name="moreHz" size={Spacings.ML} color={Colors.Supporting.grey700} />
      </PressableOpacity>
      {isRevealed && (
        <View style={styles.actions}>
          {!isRead && (
            <RowAction
              icon="tick"
              label={t('notifications.centre.markAsRead')}
              color={Colors.Primary.brand}
              onPress={() => run(() => dispatch(markNotificationAsRead(id)))}
            />
          )}
          <RowAction
            icon="trash"
            label={t('notifications.centre.delete')}
            color={Colors.State.negative}
            onPress={() => run(() => deleteNotification(id))}
          />
        </View>
      )}
    </View>
  );
}

type ActionProps = { icon: KivIconName; label: string; color: string; onPress: () => void };

function RowAction({ icon, label, color, onPress }: ActionProps) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.action, { backgroundColor: color }]}>
      <Icon name={icon} size={Spacings.L} color={Colors.Primary.white} />
      <Text type="Label2MediumWhite" textAlign="center">
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
    // A mouse that swipes would mark the message, or the actions that come in under it.
    userSelect: 'none',
  },
  message: { flex: 1, flexDirection: 'row', paddingVertical: Spacings.M },
  dotColumn: { width: 47, alignItems: 'center' },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: Colors.Primary.brand },
  texts: { flex: 1, gap: Spacings.XXS },
  more: { alignSelf: 'flex-start', padding: Spacings.M },
  actions: { ...StyleSheet.absoluteFill, flexDirection: 'row', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  action: { width: '25%', alignItems: 'center', justifyContent: 'center', gap: Spacings.XS, padding: Spacings.XS },
});

/*
 * Draws one notice as a card that can be pressed, with a close button at its side. The caller
 * gives only the type, the picture and the press action, while the title and content come from the
 * matching notice in the dashboard context. Closing goes to the caller's callback if there is one,
 * and otherwise straight to the context.
 */
import './texts';
import { use } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { DashboardContext } from './DashboardContext';
import type { DashboardNoticeType, Notice } from './noticeTypes';

/**
 * With the top margin of 1 the card takes at most 117, which fits the 120 of the open tray.
 */
const NOTICE_HEIGHT = 116;
const NOTICE_TEXT_LINE_LIMIT = 3;

/**
 * The callback receives the whole notice, since whoever takes over must pass it to dismissNotice
 * later.
 */
export type NoticeCallbacks = {
  /** Takes the dismissal over, to slide the notice out first. */
  onDismissTrigger?: (notice: Notice) => void;
};

type Props = NoticeCallbacks & {
  type: DashboardNoticeType;
  /**
   * Typed from getImage, so only a picture that it accepts will compile.
   */
  picture: Parameters<typeof getImage>[0];
  onPress: () => void;
};

export function NoticeCard({ type, picture, onPress, onDismissTrigger }: Props) {
  const t = useTranslation();
  const { notices, dismissNotice } = use(DashboardContext);
  const notice = notices.find((candidate) => candidate.type === type);
  // The type may be listed before or after its notice is in the context; then nothing is drawn.
  // The hooks stand above this return so that they run in every render.
  if (!notice) return null;

  // The two pressables are siblings, not nested, so that a tap on the cross does not open the
  // notice as well.
  return (
    <View style={styles.card}>
      <PressableOpacity onPress={onPress} rootStyle={styles.fill} viewStyle={styles.body}>
        <Image aria-hidden source={getImage(picture)} style={styles.icon} />
        <View style={styles.fill}>
          <Text type="Label1MediumBlack" numberOfLines={1}>
            {notice.title}
          </Text>
          <Text type="Label2LightGrey700" numberOfLines={NOTICE_TEXT_LINE_LIMIT} mt="XXS">
            {notice.content}
          </Text>
        </View>
      </PressableOpacity>
      <PressableOpacity
        aria-label={t('dashboard.notice.dismiss')}
        onPress={() => (onDismissTrigger ?? dismissNotice)(notice)}
        rootStyle={styles.dismiss}
      >
        <Icon name="close" size={16} color={Colors.Supporting.grey700} />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    maxHeight: NOTICE_HEIGHT,
    marginTop: 1,
    borderRadius: 14,
    backgroundColor: Colors.Primary.white,
  },
  fill: { flex: 1 },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    height: NOTICE_HEIGHT - Spacings.S,
    paddingLeft: Spacings.SM,
  },
  icon: { width: 64, height: 64 },
  dismiss: { width: MIN_TOUCH_TARGET, height: MIN_TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
});

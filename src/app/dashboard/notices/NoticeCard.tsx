/*
 * Draws one notice as a card, and the placeholder that stands in for a card during loading. The
 * card gets its type from outside and looks up the matching text in the shared context. Pressing
 * it marks it as opened and runs the caller's action, and the mark decides whether the next return
 * to the screen asks for a refresh. Dismissal goes to the caller if it wants to animate it,
 * otherwise straight to the context.
 */
import './texts';
import { use, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import type { DashboardNoticeType, Notice } from '#/domain/notifications/notices/noticeTypes';

const NOTICE_HEIGHT = 116;
/**
 * Applies to the notice's text in a cut card. Its title gets a single line there.
 */
const NOTICE_TEXT_LINE_LIMIT = 3;
const LOADING_CIRCLE_SIZE = 48;

export type NoticeOptions = {
  /** The customer is back from the notice's page, where they may have dealt with it. */
  onRefreshed?: () => void;
  /** Takes the dismissal over, to slide the notice out first. */
  onDismissTrigger?: (notice: Notice) => void;
  /** Only to be read: the text is not cut, and the notice cannot be dismissed. */
  isWhole?: boolean;
};

type Props = NoticeOptions & {
  type: DashboardNoticeType;
  picture: Parameters<typeof getImage>[0];
  onPress: () => void;
};

export function NoticeCard({ type, picture, onPress, onRefreshed, onDismissTrigger, isWhole }: Props) {
  const t = useTranslation();
  const { notices, dismissNotice } = use(DashboardContext);
  // The first notice of the type is the one shown and dismissed.
  const notice = notices.find((candidate) => candidate.type === type);
  // A ref, since the mark is read on return and must not cause a render.
  const wasOpened = useRef(false);
  useRefetchOnReturn(() => {
    // Coming back from some other page leaves the notice as it is. The mark is cleared each time,
    // so one opening leads to one refresh at most.
    if (wasOpened.current) onRefreshed?.();
    wasOpened.current = false;
  });
  // This has to stay below the hooks, which React needs in the same order at every render, also
  // when the notice is gone.
  if (!notice) return null;

  function open() {
    // Set before onPress, which may leave the screen.
    wasOpened.current = true;
    onPress();
  }

  // The dismiss button lies beside the pressable body and not inside it, so a press on it does not
  // open the notice too. Without onDismissTrigger the notice is dismissed at once.
  return (
    <View style={[styles.card, !isWhole && styles.limited]}>
      <PressableOpacity
        onPress={open}
        rootStyle={styles.fill}
        viewStyle={[styles.body, isWhole ? styles.whole : styles.cut]}
      >
        <Image aria-hidden source={getImage(picture)} style={styles.icon} />
        <View style={styles.fill}>
          <Text type="Label1MediumBlack" numberOfLines={isWhole ? undefined : 1}>
            {notice.title}
          </Text>
          <Text type="Label2LightGrey700" numberOfLines={isWhole ? undefined : NOTICE_TEXT_LINE_LIMIT} mt="XXS">
            {notice.content}
          </Text>
        </View>
      </PressableOpacity>
      {!isWhole && (
        <PressableOpacity
          aria-label={t('dashboard.notice.dismiss')}
          onPress={() => (onDismissTrigger ?? dismissNotice)(notice)}
          rootStyle={styles.dismiss}
        >
          <Icon name="close" size={16} color={Colors.Supporting.grey700} />
        </PressableOpacity>
      )}
    </View>
  );
}

/**
 * Shares the card, body and cut styles with the real card, so it has the same height as a cut one
 * and nothing moves when the notice replaces it.
 */
export function NoticePlaceholder() {
  return (
    <View style={[styles.card, styles.body, styles.cut, styles.faint]}>
      <CircleLoadingSkeleton radius={LOADING_CIRCLE_SIZE / 2} />
      <View style={styles.bars}>
        <RectangleLoadingSkeleton width={112} height={Spacings.SM} borderRadius="circular" />
        <RectangleLoadingSkeleton width={168} height={Spacings.SM} borderRadius="circular" />
      </View>
    </View>
  );
}

/**
 * A cut body has a fixed height, one S less than the card's limit. A whole card takes neither of
 * these two styles and grows with its text.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginTop: 1,
    borderRadius: 14,
    backgroundColor: Colors.Primary.white,
  },
  fill: { flex: 1 },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingLeft: Spacings.SM,
  },
  limited: { maxHeight: NOTICE_HEIGHT },
  cut: { height: NOTICE_HEIGHT - Spacings.S },
  whole: { paddingVertical: Spacings.M, paddingRight: Spacings.M },
  faint: { opacity: 0.6 },
  bars: { gap: Spacings.S },
  icon: { width: 64, height: 64 },
  dismiss: { width: MIN_TOUCH_TARGET, height: MIN_TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
});

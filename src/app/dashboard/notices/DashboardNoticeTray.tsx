/*
 * Shows the bank's notices on the home screen, either above the accounts or below them. The two
 * exported trays take the same place value and render opposite cases, so one NoticeTray is mounted
 * at a time. NoticeTray picks between cards, a placeholder and a collapsed strip. Each card in the
 * paged row slides out before its dismissal reaches the shared context, and slides back in when
 * the context reports a recovery.
 */
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { HintsPlace } from '#/app/dashboard/hints/useHintsPlace';
import { useSideMargin } from '#/app/dashboard/home/useSideMargin';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { type DashboardNoticeType, type Notice, NoticeItemActions } from '#/domain/notifications/notices/noticeTypes';
import { useBankNotices } from '#/domain/notifications/notices/useBankNotices';
import { DashboardNoticeListView } from './DashboardNoticeListView';
import { NoticePlaceholder } from './NoticeCard';
import { NoticeRow } from './NoticeRow';
import { renderPreviewItem } from './renderPreviewItem';

const NOTICE_TRAY_HEIGHT = 120;
const NOTICE_TRAY_MIN_HEIGHT = 1;
const SLIDE = { duration: Theme.duration.calm };

type Props = { place: HintsPlace | undefined };

/**
 * A place that is still undefined counts as above the accounts.
 */
export const DashboardNoticeTray = ({ place }: Props) => (place === 'belowAccounts' ? null : <NoticeTray />);

/** Below the accounts, for notices that came after them. */
export function LateNoticeTray({ place }: Props) {
  const margin = useSideMargin();
  // The row reaches over the side margins, and brings the distance above it.
  return place === 'belowAccounts' ? (
    <View style={{ marginHorizontal: -margin, marginTop: -Spacings.SM }}>
      <NoticeTray />
    </View>
  ) : null;
}

function NoticeTray() {
  const { noticeItems, isNoticeLoading } = use(DashboardContext);
  useBankNotices();
  const margin = useSideMargin();
  // With reduced motion the plain list is shown, whose cards are dismissed without a slide.
  const isStill = useReducedMotion();
  const hasNotices = noticeItems.length > 0;

  // Most customers have none, so the placeholder only keeps a place that notices had: else the home screen would jump.
  const [hadNotices, setHadNotices] = useState(hasNotices);
  // Setting state during render makes React render again at once, before anything is painted. The
  // comparison ends the loop, and while notices load the old value stays.
  if (!isNoticeLoading && hadNotices !== hasNotices) setHadNotices(hasNotices);

  if (!hasNotices) {
    return hadNotices ? (
      <View style={[styles.open, { paddingHorizontal: margin }]}>
        <NoticePlaceholder />
      </View>
    ) : (
      <View style={styles.collapsed} />
    );
  }

  return (
    <View testID="DashboardNoticeTray" style={styles.open}>
      {isStill ? (
        <DashboardNoticeListView />
      ) : (
        <NoticeRow isPaged renderItem={(item) => <DashboardNoticeTrayItemView item={item} />} />
      )}
    </View>
  );
}

function DashboardNoticeTrayItemView({ item }: { item: DashboardNoticeType }) {
  const { noticeItemAction, noticeItemData, dismissNotice, finishNoticeAction, refreshNoticeType } =
    use(DashboardContext);
  const { width } = useDimensions();
  // The card mounts anew when its notice is recovered, so this also decides where it starts: off
  // screen if it is the recovered one, in place otherwise.
  const isComingBack = noticeItemAction === NoticeItemActions.Recover && noticeItemData?.type === item;
  const isSliding = useRef(false);

  // At 1 the notice stands in its place, at 0 a whole screen to the left.
  const progress = useSharedValue(isComingBack ? 0 : 1);
  // On a screen 400 wide, a progress of 0.5 shifts the card by -200. Clamping keeps it between
  // -400 and 0.
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [-width, 0], Extrapolation.CLAMP) }],
  }));

  // Reports the recovery as handled once the slide has begun, which the effect below does when the
  // flag turns true.
  const slideIn = useEffectEvent(() => {
    progress.set(withTiming(1, SLIDE));
    finishNoticeAction();
  });
  useEffect(() => {
    if (isComingBack) slideIn();
  }, [isComingBack]);

  // A second press during the slide is ignored, so one notice is not dismissed twice.
  function slideOut(notice: Notice) {
    if (isSliding.current) return;
    isSliding.current = true;
    const finish = () => {
      isSliding.current = false;
      void dismissNotice(notice);
    };
    // The animation's callback runs on the UI thread, while finish touches a ref and the context,
    // so it is sent back to the React Native thread. The notice stays in the list until then, or
    // the card would vanish before it had slid out.
    progress.set(withTiming(0, SLIDE, () => scheduleOnRN(finish)));
  }

  return (
    <Animated.View style={shift}>
      {renderPreviewItem({ item, onRefreshed: refreshNoticeType, onDismissTrigger: slideOut })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  open: { height: NOTICE_TRAY_HEIGHT, marginTop: Spacings.SM },
  collapsed: { height: NOTICE_TRAY_MIN_HEIGHT },
});

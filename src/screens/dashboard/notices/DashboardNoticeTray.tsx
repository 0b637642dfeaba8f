/*
 * Draws the dashboard's notices as a horizontal strip and animates each one in and out. The tray
 * takes the list of notice types from the dashboard context and gives every item the same width.
 * The item wraps the rendered card in an animated view and hands it a dismiss callback, so the
 * card slides away before the context is told to drop it. A notice that is being recovered takes
 * the opposite way, starting off screen and sliding back to its place.
 */
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useSideMargin } from '#/screens/dashboard/home/useSideMargin';
import { DashboardContext } from './DashboardContext';
import { type DashboardNoticeType, type Notice, NoticeItemActions } from './noticeTypes';
import { renderPreviewItem } from './renderPreviewItem';

const NOTICE_TRAY_HEIGHT = 120;
const NOTICE_TRAY_MIN_HEIGHT = 1;
/** By this much a page is narrower than the screen, so that the next notice looks in. */
const SCROLLING_OFFSET = 45;
const SLIDE = { duration: Theme.duration.calm };

export function DashboardNoticeTray() {
  const { noticeItems } = use(DashboardContext);
  const { width } = useDimensions();
  const margin = useSideMargin();
  // With several notices the snap interval is this width plus the gap, so the gap cancels out: on
  // a screen 390 wide each page moves by 390 - 45 = 345. A single notice fills the space between
  // the side margins.
  const cardWidth = noticeItems.length > 1 ? width - SCROLLING_OFFSET - Spacings.S : width - 2 * margin;

  return (
    <ScrollView
      testID="DashboardNoticeTray"
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={cardWidth + Spacings.S}
      decelerationRate="fast"
      style={noticeItems.length > 0 ? styles.open : styles.collapsed}
      contentContainerStyle={[styles.row, { paddingHorizontal: margin }]}
    >
      {noticeItems.map((item) => (
        <DashboardNoticeTrayItemView key={item} item={item} cardWidth={cardWidth} />
      ))}
    </ScrollView>
  );
}

function DashboardNoticeTrayItemView({ item, cardWidth }: { item: DashboardNoticeType; cardWidth: number }) {
  const { noticeItemAction, noticeItemData, dismissNotice, finishNoticeAction } = use(DashboardContext);
  const { width } = useDimensions();
  const isComingBack = noticeItemAction === NoticeItemActions.Recover && noticeItemData?.type === item;
  // A ref, because it must change at once, before any new render.
  const isSliding = useRef(false);

  // At 1 the notice stands in its place, at 0 a whole screen to the left.
  const progress = useSharedValue(isComingBack ? 0 : 1);
  // On a screen 390 wide, a progress of 0.5 gives a shift of -195.
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(progress.get(), [0, 1], [-width, 0], Extrapolation.CLAMP) }],
  }));

  // As an effect event it stays out of the dependencies, so the effect runs again only when
  // isComingBack changes.
  const slideIn = useEffectEvent(() => {
    progress.set(withTiming(1, SLIDE));
    finishNoticeAction();
  });
  useEffect(() => {
    if (isComingBack) slideIn();
  }, [isComingBack]);

  function slideOut(notice: Notice) {
    // A second tap during the slide would otherwise dismiss the same notice twice.
    if (isSliding.current) return;
    isSliding.current = true;
    const finish = () => {
      isSliding.current = false;
      void dismissNotice(notice);
    };
    // The animation callback runs on the UI thread, so finish is scheduled back on the RN thread,
    // where the ref and the context live.
    progress.set(withTiming(0, SLIDE, () => scheduleOnRN(finish)));
  }

  return (
    <Animated.View style={[{ width: cardWidth }, shift]}>
      {renderPreviewItem({ item, onDismissTrigger: slideOut })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  open: { flexGrow: 0, height: NOTICE_TRAY_HEIGHT, marginTop: Spacings.SM },
  collapsed: { flexGrow: 0, height: NOTICE_TRAY_MIN_HEIGHT },
  row: { alignItems: 'flex-start', gap: Spacings.S },
});

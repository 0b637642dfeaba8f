/*
 * Draws the placeholder of one activity row: a circle for the icon, with a wide bar and a narrower
 * one beside it.
 */
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { CircleLoadingSkeleton } from './CircleLoadingSkeleton';
import { SkeletonShape } from './SkeletonShape';

const VERTICAL_PADDING = 12;
export const ACTIVITY_ITEM_SKELETON_ICON_DIAMETER = 40;
/** Nothing uses it yet. */
export const ACTIVITY_ITEM_SKELETON_HEIGHT = ACTIVITY_ITEM_SKELETON_ICON_DIAMETER + 2 * VERTICAL_PADDING;

export function LoadingActivityItemSkeleton() {
  return (
    <View testID="LoadingActivityItemSkeleton" style={styles.row}>
      <View style={styles.canvas}>
        <CircleLoadingSkeleton radius={ACTIVITY_ITEM_SKELETON_ICON_DIAMETER / 2} />
        <SkeletonShape style={[styles.bar, styles.title]} />
        <SkeletonShape style={[styles.bar, styles.subtitle]} />
      </View>
    </View>
  );
}

/**
 * The bars are placed by hand on a canvas of 40: the title takes 4 to 20 and the subtitle 28 to
 * 36, which leaves 4 free above and below. A new icon diameter needs new `top` values.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: VERTICAL_PADDING, paddingHorizontal: Spacings.L },
  canvas: { height: ACTIVITY_ITEM_SKELETON_ICON_DIAMETER },
  bar: { position: 'absolute', left: '17%' },
  title: { top: 4, width: '70%', height: 16, borderRadius: 8 },
  subtitle: { top: 28, width: '35%', height: 8, borderRadius: 4 },
});

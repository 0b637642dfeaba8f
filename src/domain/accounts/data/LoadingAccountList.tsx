/*
 * Fills the place of an account list with skeleton rows while the accounts load. The caller sets
 * the number of rows and may pass the measures of the real ones; a measure left out falls back to
 * a default, with height and icon taken from the ordinary account item.
 */
import { StyleSheet, View } from 'react-native';
import type { RowGeometry } from '#/components/listingCard/COMPACT_ROW';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { ICON_SIZE } from '../avatar/AnimatedAccountIcon';
import { ITEM_HEIGHT } from '../pickers/AccountItemBase';

export const TOP_SKELETON_HEIGHT = 16;
export const BOTTOM_SKELETON_HEIGHT = 8;

/** Give it the geometry of the rows that will replace it. */
export function LoadingAccountList({
  count,
  itemHeight = ITEM_HEIGHT,
  iconRadiusWithoutProgressCircle = ICON_SIZE / 2,
  sidePadding = Spacings.L,
}: { count: number } & RowGeometry) {
  // A count of 3 gives [0, 1, 2]. These numbers can serve as keys because the rows carry no state
  // and never change places.
  const rows = Array.from({ length: count }, (_, index) => index);

  return (
    <View aria-busy testID="LoadingAccountList">
      {rows.map((row) => (
        <View key={row} style={[styles.row, { height: itemHeight, paddingHorizontal: sidePadding }]}>
          <CircleLoadingSkeleton radius={iconRadiusWithoutProgressCircle} />
          <View style={styles.bars}>
            <RectangleLoadingSkeleton width="100%" height={TOP_SKELETON_HEIGHT} borderRadius="circular" />
            <RectangleLoadingSkeleton width="50%" height={BOTTOM_SKELETON_HEIGHT} borderRadius="circular" />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The bars take the width that the icon leaves over, so their 100% and 50% are shares of that
 * remainder and not of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  bars: { flex: 1, gap: Spacings.S },
});

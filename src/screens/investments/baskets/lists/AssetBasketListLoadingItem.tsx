/*
 * Draws the placeholder for a basket row while there is nothing to show yet: one bar for the name
 * and two for the change and its label. It borrows the column width from the real row.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { PERFORMANCE_WIDTH } from './AssetBasketListItem';

export function AssetBasketListLoadingItem() {
  return (
    <View style={styles.row}>
      <RectangleLoadingSkeleton width={128} height={16} borderRadius="m" />
      <View style={styles.performance}>
        <RectangleLoadingSkeleton width={60} height={16} borderRadius="m" />
        <RectangleLoadingSkeleton width={60} height={16} borderRadius="m" />
      </View>
    </View>
  );
}

/**
 * The 60 wide bars fit into the 90 wide column and sit at its right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Spacings.M,
    paddingHorizontal: Spacings.L,
  },
  performance: { width: PERFORMANCE_WIDTH, alignItems: 'flex-end', gap: Spacings.S },
});

/*
 * Holds the place of rows with a label and a value while they load. Each number in the list
 * becomes a group of that many rows, with a divider before each group but the first.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

const BAR_HEIGHT = 16;

interface LoadingInfoRowsProps {
  id: string;
  /** The number of rows in each group. */
  numsInfoSkeleton: readonly number[];
}

export function LoadingInfoRows({ id, numsInfoSkeleton }: LoadingInfoRowsProps) {
  // The bar of the value is half as wide as this: 98 to 196 before conversion.
  const labelWidth = useDimensions().getResponsiveValue(196);
  // For the id "a" and [2, 1] the groups are skeleton_a_0, with rows ending in _0_0 and _0_1, and
  // skeleton_a_1, with a single row.
  const groups = numsInfoSkeleton.map((rowCount, group) => ({
    key: `skeleton_${id}_${group}`,
    rowKeys: Array.from({ length: rowCount }, (_, row) => `skeleton_${id}_${group}_${row}`),
  }));

  // An empty list draws nothing, while a 0 after the first place still draws its divider.
  return groups.map(({ key, rowKeys }, position) => (
    <View key={key}>
      {position > 0 && <Divider mb="M" />}
      {rowKeys.map((rowKey) => (
        <View key={rowKey} style={styles.row}>
          {/* The label gives way where a card is narrower than both bars. */}
          <RectangleLoadingSkeleton
            width="100%"
            height={BAR_HEIGHT}
            borderRadius="circular"
            containerStyle={[styles.label, { width: labelWidth }]}
          />
          <RectangleLoadingSkeleton width={labelWidth / 2} height={BAR_HEIGHT} borderRadius="circular" />
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacings.L,
    width: '100%',
    marginBottom: Spacings.M,
  },
  label: { flexShrink: 1 },
});

/*
 * Shows two rows of grey pills while categories load. Fixed sample widths are turned into flex
 * shares, so each row fills the space it gets on any screen size.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

export const SKELETON_HEIGHT = 32;

/**
 * The shares of a row add up to 1: [47, 64, 81, 93] sums to 285, so the first pill gets 47 / 285,
 * about 0.16. If the sum is 0, each gets 1, which avoids dividing by zero.
 */
const toFlexShares = (widths: readonly number[]) => {
  const sum = widths.reduce((total, width) => total + width, 0);
  return widths.map((width) => (sum === 0 ? 1 : width / sum));
};

/** Each pill's share of its row. */
export const SKELETON_WIDTH_FLEX = [toFlexShares([47, 64, 81, 93]), toFlexShares([93, 67, 59, 67])];

type ItemProps = { width: `${number}%`; containerStyle?: StyleProp<ViewStyle> };

const CategoryListLoadingSkeletonItem = (props: ItemProps) => (
  <RectangleLoadingSkeleton height={SKELETON_HEIGHT} borderRadius="ml" {...props} />
);

export function CategoryListLoadingSkeleton({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  // A row's key is its joined shares, so two rows with identical widths would clash.
  return (
    <View style={[styles.column, containerStyle]}>
      {SKELETON_WIDTH_FLEX.map((shares) => (
        <View key={shares.join()} style={styles.row}>
          {shares.map((flex, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the placeholders never change places
            <CategoryListLoadingSkeletonItem key={index} width="100%" containerStyle={{ flex }} />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacings.S },
  row: { flexDirection: 'row', gap: Spacings.S, marginRight: Spacings.M },
});

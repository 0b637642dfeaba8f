/*
 * Draws the two-column grid while its campaigns load. Sizes come from the same layout constants as
 * the real grid card's picture ratio, so that little moves when the content arrives.
 */
import { StyleSheet, View } from 'react-native';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import {
  getImageSkeletonHeight,
  getTextLineSkeleton1Width,
  getTextLineSkeleton2Width,
  getTextLineSkeleton3Width,
  LIST_COLUMN_GAP,
  LIST_MARGIN,
  LIST_ROW_GAP,
} from './layout';

export function CampaignListItemLoadingSkeleton() {
  // The picture's height and the line widths are passed as numbers, so they are worked out from
  // the screen and not from the item's own measured width.
  const { width } = useDimensions();
  return (
    <View style={styles.item}>
      <RectangleLoadingSkeleton width="100%" height={getImageSkeletonHeight(width)} borderRadius="ml" />
      <View style={styles.lines}>
        <RectangleLoadingSkeleton width={getTextLineSkeleton1Width(width)} height={12} borderRadius="m" />
        <RectangleLoadingSkeleton width={getTextLineSkeleton2Width(width)} height={12} borderRadius="m" />
      </View>
      <RectangleLoadingSkeleton width={getTextLineSkeleton3Width(width)} height={10} borderRadius="m" />
    </View>
  );
}

/**
 * The data are just the places 0 to `count` - 1, which serve as keys; the default of 6 gives three
 * rows, and 0 an empty list.
 */
export const CampaignListLoadingSkeleton = ({ count = 6, ...spacing }: SpacingProps & { count?: number }) => (
  <NonScrollableList
    data={Array.from({ length: count }, (_, place) => place)}
    columns={2}
    gapHorizontal={LIST_COLUMN_GAP}
    gapVertical={LIST_ROW_GAP}
    keyExtractor={({ item }) => item}
    renderItem={() => <CampaignListItemLoadingSkeleton />}
    style={[styles.list, getSpacingStyle(spacing)]}
  />
);

/**
 * `getItemWidth` subtracts `LIST_MARGIN` on both sides, so this margin has to stay the same value.
 * Spacing passed by a caller comes later in the style array and can override it, but the computed
 * widths would not follow.
 */
const styles = StyleSheet.create({
  list: { marginHorizontal: LIST_MARGIN },
  item: { gap: Spacings.SM },
  lines: { gap: Spacings.S },
});

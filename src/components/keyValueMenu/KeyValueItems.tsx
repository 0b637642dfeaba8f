/*
 * Draws a list of titled values, or rows of placeholder bars while they load. Each item's extra
 * elements are split from its field props, so they stand around the field and remain when it is
 * hidden. The loading branch returns early and uses the items only to count them, so an empty list
 * without a given length shows nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyValueField, type KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { NonScrollableList } from '#/designKit/moduleContainer/NonScrollableList';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { type Spacing, Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export type KeyValueItemType = KeyValueProps & {
  topComponent?: ReactNode;
  bottomComponent?: ReactNode;
  /** Leaves the row out, but not what stands above and below it. */
  isFieldHidden?: boolean;
};

export type KeyValueItemsProps = {
  keyValues: readonly KeyValueItemType[];
  isLoading?: boolean;
  /** How many placeholders to show; one per item when left out. */
  loadingItemsLength?: number;
  /**
   * The margin above and below each field. The item's own props are spread after it, so a `my`
   * among them would win.
   */
  verticalSpacing?: Spacing;
  hasMargin?: boolean;
};

export function KeyValueItems({
  keyValues,
  isLoading = false,
  loadingItemsLength,
  verticalSpacing = Spacings.S,
  hasMargin = true,
}: KeyValueItemsProps) {
  if (isLoading) {
    // `||` and not `??`, so that 0 also falls back to the number of items. With three items, a
    // length of 4 gives the rows 0 to 3, and a length of 0 gives the rows 0 to 2.
    const rows = Array.from({ length: loadingItemsLength || keyValues.length }, (_, row) => row);
    return rows.map((row) => (
      <View key={row} testID="KeyValueItemSkeleton" style={[styles.placeholder, hasMargin && styles.inset]}>
        <RectangleLoadingSkeleton width={120} height={12} borderRadius="m" />
        <RectangleLoadingSkeleton width={90} height={12} borderRadius="m" />
      </View>
    ));
  }
  // The index in the key keeps rows with the same title apart: two fees become `0:Fee` and
  // `1:Fee`. A row that changes its place therefore changes its key too.
  return (
    <NonScrollableList
      data={keyValues}
      keyExtractor={({ item, index }) => `${index}:${item.keyTitle}`}
      renderItem={({ item: { topComponent, bottomComponent, isFieldHidden, ...field } }) => (
        <View style={hasMargin && styles.inset}>
          {topComponent}
          {!isFieldHidden && <KeyValueField my={verticalSpacing} {...field} />}
          {bottomComponent}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  inset: { marginHorizontal: Theme.spacing.l },
  placeholder: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.L, marginVertical: Spacings.SM },
});

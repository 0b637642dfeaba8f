/*
 * Draws a placeholder in the shape of a hub row: two blocks for the header line and four loading
 * rows below.
 */
import { StyleSheet, View } from 'react-native';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { LIST_ITEM_BACKGROUND_COLOR } from './listStyles';

export function IpoListLoadingItem() {
  // The key-value list gets no entries here, so the number of placeholder rows has to be given.
  return (
    <View style={styles.item} testID="IpoListLoadingItem">
      <View style={styles.header}>
        <RectangleLoadingSkeleton width={100} height={20} borderRadius="m" />
        <RectangleLoadingSkeleton width={80} height={32} borderRadius="circular" />
      </View>
      <KeyValueItems keyValues={[]} isLoading loadingItemsLength={4} />
    </View>
  );
}

/**
 * Padding, margin and background match those of the real row, so the card keeps its frame when the
 * offerings arrive.
 */
const styles = StyleSheet.create({
  item: { paddingVertical: Spacings.M, backgroundColor: LIST_ITEM_BACKGROUND_COLOR },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
});

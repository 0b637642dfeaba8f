/*
 * Draws two grey bars where a name and a figure will stand, while a list loads.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { DEFAULT_HORIZONTAL_MARGIN } from '#/designKit/theme/Theme';

/** The place of a row with a name and a figure. */
export function ListLoadingItem() {
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <RectangleLoadingSkeleton width={168} height={14} borderRadius="s" />
      </View>
      <RectangleLoadingSkeleton width={60} height={14} borderRadius="s" />
    </View>
  );
}

/**
 * The name's side takes the free width, which pushes the short bar to the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, marginHorizontal: DEFAULT_HORIZONTAL_MARGIN },
  name: { flex: 1 },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

const FIRST_HEIGHT = 240;
/** What the row needs for its own margins. */
const MARGINS = 40;

/** Stands in for the next page of a horizontal list, as high as the list has become. */
export function ViewMoreLoading() {
  const [height, setHeight] = useState(FIRST_HEIGHT);
  return (
    <View style={styles.row} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height - MARGINS)}>
      <RectangleLoadingSkeleton width={200} height={height} borderRadius="xl" />
      <View style={styles.more}>
        <CircleLoadingSkeleton radius={20} />
        <RectangleLoadingSkeleton width={60} height={8} borderRadius="s" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacings.L, marginTop: 16 },
  more: { alignItems: 'center', gap: 8, marginTop: -24 },
});

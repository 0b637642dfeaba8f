/*
 * Holds the place of a highlight's card while it loads, with grey shapes for its title, text and a
 * way on.
 */
import { StyleSheet, View } from 'react-native';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { useDimensions } from '#/designKit/theme/useDimensions';

export function HighlightLoading() {
  const { width } = useDimensions();
  // Bar widths follow the screen: at 390 they are 314, 314 and 214, the last like a short closing
  // line. The circle of radius 20 matches the 40 of `DiscoverIcon`.
  return (
    <View style={styles.column}>
      <RectangleLoadingSkeleton width={width - 76} height={25} />
      <RectangleLoadingSkeleton width={width - 76} height={8} containerStyle={{ marginTop: 16 }} />
      <RectangleLoadingSkeleton width={width - 176} height={8} containerStyle={{ marginTop: 8 }} />
      <CircleLoadingSkeleton radius={20} containerStyle={{ marginTop: 55 }} />
      <RectangleLoadingSkeleton width={72} height={8} containerStyle={{ marginTop: 16 }} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', marginTop: 60 } });

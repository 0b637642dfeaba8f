/*
 * Holds the place of two lines of text with a shorter and a longer bar while a card loads.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';

export function IconCardLoadingContent() {
  const { getResponsiveValue } = useDimensions();
  // Converted like the widths below, so that the bars keep their shape when the screen's size
  // changes them.
  const height = getResponsiveValue(12);
  return (
    <View style={styles.lines}>
      <RectangleLoadingSkeleton width={getResponsiveValue(131)} height={height} borderRadius="circular" />
      <RectangleLoadingSkeleton width={getResponsiveValue(208)} height={height} borderRadius="circular" />
    </View>
  );
}

const styles = StyleSheet.create({
  lines: { gap: Spacings.S, paddingLeft: Spacings.L, paddingVertical: Spacings.XXL },
});

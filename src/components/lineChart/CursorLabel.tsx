/*
 * Shows the formatted values and times of the active cursors just above the chart, centred on
 * them. Each pointer is read through `usePointedPoint`, so this component renders again whenever a
 * cursor reaches a new point. The label's own width is measured after layout and fed back into its
 * position, which is why its first frame is transparent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clamp } from 'react-native-reanimated';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CURSOR_BASE_FONT, CURSOR_BOLD_FONT } from './cursorFonts';
import { usePointedPoint } from './usePointedPoint';
import type { Pointer } from './usePointer';

interface CursorLabelProps {
  pointers: readonly Pointer[];
  chartWidth: number;
  timestampFormatter?: (time: string) => string;
  valueFormatter?: (value: number) => string;
}

/** The time and value under the cursor; with two cursors, the span between them. */
export function CursorLabel({ pointers, chartWidth, timestampFormatter, valueFormatter }: CursorLabelProps) {
  const [width, setWidth] = useState(0);
  // Both hooks run on each render, even with one pointer or none, since the number of hook calls
  // may not change. Sorting by place makes a span read from left to right, whichever finger came
  // down first.
  const points = [usePointedPoint(pointers[0]), usePointedPoint(pointers[1])]
    .filter((point) => point !== null)
    .sort((a, b) => a.left - b.left);
  if (points.length === 0) return null;

  // Two cursors at 100 and 200 put the label's centre at 150, and a single one at 100 leaves it
  // there.
  const middle = points.reduce((sum, { left }) => sum + left, 0) / points.length;
  // The label stops `Spacings.S` short of either edge. With a width of 80 and a cursor at 20, the
  // unclamped -20 would push it out of the chart.
  const left = clamp(middle - width / 2, Spacings.S, chartWidth - width - Spacings.S);
  return (
    <View
      aria-hidden
      style={[styles.label, { opacity: width ? 1 : 0, transform: [{ translateX: left }] }]}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      {valueFormatter && (
        <Text type={CURSOR_BOLD_FONT} hasTabularFigures>
          {points.map(({ y }) => valueFormatter(y)).join(' – ')}
        </Text>
      )}
      {timestampFormatter && (
        <Text type={CURSOR_BASE_FONT} hasTabularFigures>
          {points.map(({ x }) => timestampFormatter(String(x))).join(' – ')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    left: 0,
    bottom: '100%',
    maxWidth: '95%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: Spacings.S,
    paddingBottom: Spacings.XS,
    pointerEvents: 'none',
  },
});

/*
 * Draws entries as absolutely placed rectangles inside an area of given height. The width is
 * measured after the first layout and kept in state; layoutTreemap then turns sizes, width and
 * height into positions. Its results are matched to the entries by index, and each rectangle hosts
 * the caller's content component.
 */
import { type ComponentType, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { layoutTreemap } from './layoutTreemap';

export const DEFAULT_HUE = ColorsHex.GREY700;

export type TreemapRectColorProps = { color?: string; opacity?: number };

export type TreemapEntry = { size: number; colorProps?: TreemapRectColorProps; label?: string };

/**
 * The measures are those of the drawn rectangle, after the gap has been taken off, so content can
 * decide what fits.
 */
export type TreemapRow<Entry> = { data: Entry; width: number; height: number };

export type RectPressHandler<Entry> = (entry: Entry) => void;

type Props<Entry extends TreemapEntry> = {
  height: number;
  data: readonly Entry[];
  keyExtractor: (entry: Entry) => string;
  /** Level 0 are the rectangles themselves; below it nothing can be pressed. */
  maxPressableLevel: number;
  onRectPress: RectPressHandler<Entry>;
  RectChildrenComponent: ComponentType<{ row: TreemapRow<Entry> }>;
  rectGap: number;
  rectRadius: number;
};

/** Rectangles that share an area by the size of their entries. */
export function Treemap<Entry extends TreemapEntry>({
  height,
  data,
  keyExtractor,
  maxPressableLevel,
  onRectPress,
  RectChildrenComponent,
  rectGap,
  rectRadius,
}: Props<Entry>) {
  // Zero means not measured yet. The first render shows an empty area, and onLayout then sets the
  // real width, also when it changes later.
  const [width, setWidth] = useState(0);
  const rects = layoutTreemap(
    data.map(({ size }) => size),
    width,
    height,
  );

  return (
    <View style={[styles.map, { height }]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 &&
        data.map((entry, index) => {
          const rect = rects[index];
          // An entry for which the layout gives no rectangle is left out.
          if (!rect) return null;
          // With a gap of 2, a rectangle at x 10 and 50 wide is drawn from 11 to 59, and its
          // neighbour at 60 starts at 61. Clamping stops one narrower than the gap from getting a
          // negative size.
          const row = {
            data: entry,
            width: Math.max(0, rect.width - rectGap),
            height: Math.max(0, rect.height - rectGap),
          };
          // The colour sits in a view of its own beneath the content, so its opacity fades the
          // background and not the words on top.
          return (
            <Pressable
              key={keyExtractor(entry)}
              role="button"
              aria-label={entry.label}
              disabled={maxPressableLevel < 0}
              onPress={() => onRectPress(entry)}
              style={[
                styles.rect,
                {
                  left: rect.x + rectGap / 2,
                  top: rect.y + rectGap / 2,
                  width: row.width,
                  height: row.height,
                  borderRadius: rectRadius,
                },
              ]}
            >
              <View
                style={[
                  StyleSheet.absoluteFill,
                  { backgroundColor: entry.colorProps?.color ?? DEFAULT_HUE, opacity: entry.colorProps?.opacity },
                ]}
              />
              <RectChildrenComponent row={row} />
            </Pressable>
          );
        })}
    </View>
  );
}

/**
 * Hidden overflow clips the colour layer and the content to the rounded corners.
 */
const styles = StyleSheet.create({
  map: { position: 'relative' },
  rect: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: ColorsHex.WHITE,
    overflow: 'hidden',
  },
});

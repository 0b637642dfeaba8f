/*
 * Paints a full-height rectangle with a vertical gradient, or turns that rectangle into a mask for
 * other shapes to use. The gradient is defined here only when stops are given; otherwise the fill
 * relies on a definition of the same id elsewhere in the drawing.
 */
import { Defs, LinearGradient, Mask, Rect, Stop } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientBackground } from './types';

interface LinearGradientBackgroundProps extends GradientBackground {
  fillWidth: number;
  /** Makes the rectangle a mask of this name, in place of a fill. */
  visibleMaskId?: string;
}

export function LinearGradientBackground({
  fillWidth,
  gradientFillId,
  linearGradientStops,
  visibleMaskId,
}: LinearGradientBackgroundProps) {
  // A mask shows what lies under its light parts, so the rectangle is white there and lets
  // everything within `fillWidth` through.
  const rectangle = (
    <Rect
      x={0}
      y={0}
      width={fillWidth}
      height="100%"
      fill={visibleMaskId ? Colors.Primary.white : `url(#${gradientFillId})`}
    />
  );
  // The gradient is defined in the mask case too, so other shapes can refer to it. Stops are keyed
  // by offset and opacity, a pair that must not occur twice.
  return (
    <>
      {visibleMaskId ? <Mask id={visibleMaskId}>{rectangle}</Mask> : rectangle}
      {linearGradientStops && (
        <Defs>
          <LinearGradient id={gradientFillId} x1="0%" x2="0%" y1="0%" y2="100%">
            {linearGradientStops.map((stop) => (
              <Stop key={`${stop.offset}-${stop.stopOpacity}`} {...stop} />
            ))}
          </LinearGradient>
        </Defs>
      )}
    </>
  );
}

/*
 * Draws a filled circle with a diagonal gradient, sized by its caller.
 */
import { useId } from 'react';
import Svg, { Circle } from 'react-native-svg';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { GradientDefinition } from '#/designKit/gradientView/GradientDefinition';

const TOP_LEFT = { x: 0, y: 0 };
const BOTTOM_RIGHT = { x: 1, y: 1 };

export function GradientCircleSvg({ size, colors }: { size: number; colors: GradientColors }) {
  // Ties the fill to this circle's own gradient; a fixed id would clash when two circles are on
  // one page.
  const id = useId();
  const radius = size / 2;

  return (
    <Svg width={size} height={size}>
      <GradientDefinition id={id} colors={colors} start={TOP_LEFT} end={BOTTOM_RIGHT} />
      <Circle cx={radius} cy={radius} r={radius} fill={`url(#${id})`} />
    </Svg>
  );
}

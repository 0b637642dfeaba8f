/*
 * Draws a disc in one colour whose opacity changes from the centre to the edge, by default from
 * solid to nothing.
 */
import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { clamp } from 'react-native-reanimated';
import { Circle, Defs, Stop, Svg, RadialGradient as SvgRadialGradient } from 'react-native-svg';

interface RadialGradientProps {
  color: string;
  radius: number;
  /**
   * 0 is the centre and 1 the edge; each offset belongs to the opacity at the same position.
   */
  stopOffsets?: readonly [number, number];
  stopOpacities?: readonly [number, number];
  style?: StyleProp<ViewStyle>;
}

/**
 * Keeps offsets within the disc: 0.25 becomes 25%, and 1.4 becomes 100%.
 */
function toPercentage(offset: number): string {
  return `${clamp(offset, 0, 1) * 100}%`;
}

export function RadialGradient({
  color,
  radius,
  stopOffsets = [0, 1],
  stopOpacities = [1, 0],
  style,
}: RadialGradientProps) {
  // The fill finds its gradient by this id, so two discs with the same id could end up with one
  // another's colours.
  const id = `uiRadialGradient${useId()}`;
  const size = radius * 2;
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={style}>
      <Defs>
        <SvgRadialGradient id={id} cx="50%" cy="50%" r="50%">
          <Stop offset={toPercentage(stopOffsets[0])} stopColor={color} stopOpacity={stopOpacities[0]} />
          <Stop offset={toPercentage(stopOffsets[1])} stopColor={color} stopOpacity={stopOpacities[1]} />
        </SvgRadialGradient>
      </Defs>
      <Circle cx={radius} cy={radius} r={radius} fill={`url(#${id})`} />
    </Svg>
  );
}

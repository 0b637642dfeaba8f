import { useId } from 'react';
import type { LayoutRectangle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { GradientDefinition } from '#/designKit/gradientView/GradientDefinition';
import { getGradientPoints } from '#/designKit/gradientView/gradientDirections';
import type { Size } from './placeBubble';

const OPACITY = 0.72;
const PLAIN: GradientColors = [Colors.Primary.black, Colors.Primary.black];

interface VeilProps {
  screen: Size;
  /** Stays clear. */
  area: LayoutRectangle | null;
  borderRadius: number;
  gradient?: GradientColors;
}

function drawRoundedBox({ x, y, width, height }: LayoutRectangle, borderRadius: number): string {
  const r = Math.min(borderRadius, width / 2, height / 2);
  const corner = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  const [across, down] = [width - 2 * r, height - 2 * r];
  return `M${x + r} ${y}h${across}${corner(r, r)}v${down}${corner(-r, r)}h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}Z`;
}

export function Veil({ screen: { width, height }, area, borderRadius, gradient = PLAIN }: VeilProps) {
  const id = useId();
  return (
    <Svg width={width} height={height}>
      <GradientDefinition id={id} colors={gradient} {...getGradientPoints('topToBottom')} />
      <Path
        d={`M0 0H${width}V${height}H0Z${area ? drawRoundedBox(area, borderRadius) : ''}`}
        fill={`url(#${id})`}
        fillRule="evenodd"
        fillOpacity={OPACITY}
      />
    </Svg>
  );
}

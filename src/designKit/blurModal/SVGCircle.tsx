/*
 * Draws a filled circle that touches all four edges of its square canvas.
 */
import Svg, { Circle } from 'react-native-svg';

export function SVGCircle({ radius, fill }: { radius: number; fill: string }) {
  return (
    <Svg width={2 * radius} height={2 * radius}>
      <Circle cx={radius} cy={radius} r={radius} fill={fill} />
    </Svg>
  );
}

import { LinearGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';

export type GradientPoint = { x: number; y: number };

type SafeLinearGradientProps = ViewProps & {
  colors: readonly string[];
  locations?: readonly [number, number, ...number[]];
  start?: GradientPoint;
  end?: GradientPoint;
  /** Degrees clockwise, 0 running upwards. Counts only with `useAngle`. */
  angle?: number;
  useAngle?: boolean;
};

export function getPointsOfAngle(angle: number) {
  const radians = (angle * Math.PI) / 180;
  const x = Math.sin(radians) / 2;
  const y = -Math.cos(radians) / 2;
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
}

/** Its children over a linear gradient. Lists from content may be short: one colour fills, none is clear. */
export function SafeLinearGradient({ colors, start, end, angle = 0, useAngle, ...rest }: SafeLinearGradientProps) {
  const [first = Colors.Primary.transparent, second = first, ...others] = colors;
  const points = useAngle ? getPointsOfAngle(angle) : { start, end };
  return <LinearGradient colors={[first, second, ...others]} {...points} {...rest} />;
}

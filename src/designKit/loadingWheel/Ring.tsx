/*
 * Draws a faint full circle and a brighter arc over it, and animates the view around them rather
 * than the drawing itself.
 */
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import type { RingAnimation } from './getAnimation';

const TURN = { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } };
const BREATHE = { '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } };
const ARC_SHARE = 0.3;
const TRACK_OPACITY = 0.2;

type Props = { animation: RingAnimation; size: number };

export function Ring({ animation: { color, thickness, turnDuration }, size }: Props) {
  // With reduced motion the ring fades in and out in place, at twice the duration: 1600 ms instead
  // of 800.
  const isMotionReduced = useReducedMotion();
  // A ring of 16 with thickness 0.12 would get 1.92, so it is raised to 2, while one of 24 gets
  // 2.88.
  const strokeWidth = Math.max(2, size * thickness);
  // A stroke lies half outside its radius, so this keeps it within the square: (24 - 2.88) / 2 =
  // 10.56.
  const radius = (size - strokeWidth) / 2;
  // The arc is a dash of 30 percent of this length. The gap after it is a full circumference, so
  // no second dash begins.
  const circumference = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, stroke: color, strokeWidth, fill: 'none' };

  return (
    <Animated.View
      style={{
        width: size,
        height: size,
        animationName: isMotionReduced ? BREATHE : TURN,
        animationDuration: isMotionReduced ? turnDuration * 2 : turnDuration,
        animationIterationCount: 'infinite',
        animationTimingFunction: 'linear',
      }}
    >
      <Svg width={size} height={size}>
        <Circle {...circle} strokeOpacity={TRACK_OPACITY} />
        <Circle {...circle} strokeLinecap="round" strokeDasharray={[circumference * ARC_SHARE, circumference]} />
      </Svg>
    </Animated.View>
  );
}

/*
 * Draws a shimmer in SVG, cut to the shapes passed as children. A base rectangle fills that area,
 * and a second one with a gradient passes over it. The loop's progress is turned into two edges,
 * which set the position and width of the second rectangle.
 */
import { type ReactNode, useId } from 'react';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import { ClipPath, Defs, G, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { useLoop } from '#/platform/animation/useLoop';
import { interpolateOffsets, offsetValueBound } from './offsets';
import { ANIMATION_DURATION, type ShimmerProps, useShimmerColors } from './shimmer';

// The two edges of the highlight, as fractions of the width, before and after a sweep.
const START_OFFSETS = [-1, 0];
/**
 * The highlight is as wide as the canvas and travels two widths, from just outside the left edge
 * to just outside the right.
 */
const END_OFFSETS = [1, 2];

const AnimatedRect = Animated.createAnimatedComponent(Rect);

interface ContentLoaderProps extends ShimmerProps {
  width: number | `${number}%`;
  height: number | `${number}%`;
  viewBox?: string;
  opacity?: number;
  /** Vector shapes that give the area of the shimmer. */
  children: ReactNode;
}

/** A shimmer of any shape, also over other content. */
export function ContentLoader({
  duration = ANIMATION_DURATION,
  primaryColor,
  secondaryColor,
  opacity,
  children,
  ...canvas
}: ContentLoaderProps) {
  // Keeps the clip path and gradient of one loader apart from those of another on the same page.
  const id = useId();
  const colors = useShimmerColors({ primaryColor, secondaryColor });
  const sweep = useLoop(duration);

  const highlight = useAnimatedProps(() => {
    // At 0.25 the edges are -0.5 and 0.5, bounded to 0 and 0.5, so the rectangle covers the left
    // half. At 0.5 it covers everything, and at 0.75 the right half. Bounding keeps the width from
    // going below 0.
    const [left = 0, right = 0] = interpolateOffsets(START_OFFSETS, END_OFFSETS, sweep.get()).map(offsetValueBound);
    return { x: `${left * 100}%`, width: `${(right - left) * 100}%` };
  });

  return (
    <Svg {...canvas}>
      <Defs>
        <ClipPath id={`${id}-area`}>{children}</ClipPath>
        <LinearGradient id={`${id}-highlight`}>
          <Stop offset={0} stopColor={colors.secondaryColor} stopOpacity={0} />
          <Stop offset={0.5} stopColor={colors.secondaryColor} />
          <Stop offset={1} stopColor={colors.secondaryColor} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <G clipPath={`url(#${id}-area)`} opacity={opacity}>
        <Rect width="100%" height="100%" fill={colors.primaryColor} />
        <AnimatedRect height="100%" fill={`url(#${id}-highlight)`} animatedProps={highlight} />
      </G>
    </Svg>
  );
}

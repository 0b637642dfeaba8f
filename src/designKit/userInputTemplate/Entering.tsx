/*
 * Plays an entrance animation on its children, delayed by their position on the page. An element
 * normally rises while it fades in. Reduced motion swaps in a plain fade with the same timing.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { Spacings } from '#/designKit/theme/Spacings';
import { FADE_IN } from '#/platform/animation/motion';

export const ANIMATION_DURATION = 500;
/**
 * Position 3 starts after 300 ms and ends at 800 ms, as the delay comes before the 500 ms
 * duration.
 */
export const STAGGER_DELAY = 100;

const RISE = {
  from: { opacity: 0, transform: [{ translateY: Spacings.SM }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
};
const SETTLE = cubicBezier(0.2, 0.8, 0.2, 1);

type Props = { position: number; isDisabled?: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Brings in one element of a page, after those at the positions before it. */
export function Entering({ position, isDisabled, style, children }: Props) {
  const isMotionReduced = useReducedMotion();

  // The backwards fill applies the first frame during the delay. Without it a waiting element
  // would show at full opacity and then vanish as its animation starts.
  return (
    <Animated.View
      style={[
        style,
        !isDisabled && {
          animationName: isMotionReduced ? FADE_IN : RISE,
          animationDuration: ANIMATION_DURATION,
          animationDelay: position * STAGGER_DELAY,
          animationTimingFunction: SETTLE,
          animationFillMode: 'backwards',
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}

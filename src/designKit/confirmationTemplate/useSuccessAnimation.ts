import { useEffect, useState } from 'react';
import { interpolate, useAnimatedStyle, useReducedMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { Theme } from '#/designKit/theme/Theme';

const DURATION = Theme.duration.calm;

/** Of a shape as wide and high as the screen with round ends, so that it reaches the corners. */
const COVERING_SCALE = 1.5;

/**
 * The entry of a result page: a circle grows until it is the page's ground, or dissolves over one that is there already.
 * It is plain on purpose, since pending and failed requests open the same way.
 */
export function useSuccessAnimation(isDissolving: boolean) {
  const [isEntryAnimationCompleted, setIsEntryAnimationCompleted] = useState(useReducedMotion());
  const growth = useSharedValue(0);

  useEffect(() => {
    growth.set(withTiming(1, { duration: DURATION }));
    const timer = setTimeout(() => setIsEntryAnimationCompleted(true), DURATION);
    return () => clearTimeout(timer);
  }, [growth]);

  const circularOverlayAnimation = useAnimatedStyle(() => ({
    opacity: isDissolving ? interpolate(growth.get(), [0, 0.4, 1], [1, 0.6, 0]) : 1,
    transform: [{ scale: growth.get() * COVERING_SCALE }],
  }));

  return { isRunning: !isEntryAnimationCompleted, isEntryAnimationCompleted, circularOverlayAnimation };
}

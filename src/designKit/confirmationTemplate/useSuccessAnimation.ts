import { useEffect, useState } from 'react';
import { interpolate, useAnimatedStyle, useReducedMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';

const DURATION = Theme.duration.calm;

/**
 * The entry of a result page: a circle as wide as the screen grows over it and dissolves. It is
 * plain on purpose, since pending and failed requests open the same way.
 */
export function useSuccessAnimation() {
  const { width, height } = useDimensions();
  const [isCompleted, setIsCompleted] = useState(useReducedMotion());
  const growth = useSharedValue(0);

  useEffect(() => {
    growth.set(withTiming(1, { duration: DURATION }));
    const timer = setTimeout(() => setIsCompleted(true), DURATION);
    return () => clearTimeout(timer);
  }, [growth]);

  const coveringScale = Math.hypot(width, height) / width;
  const circleStyle = useAnimatedStyle(() => ({
    opacity: interpolate(growth.get(), [0, 0.4, 1], [1, 0.6, 0]),
    transform: [{ scale: growth.get() * coveringScale }],
  }));

  return { isRunning: !isCompleted, isCompleted, circleStyle };
}

/*
 * Animates a ring towards a target kept between 0 and 1. One shared value carries the progress
 * into the drawing, so the frames of an animation need no React render. Two effects write to it: a
 * new target continues from where the ring stands, while a focus event starts again from 0.
 */
import { useEffect, useEffectEvent } from 'react';
import { clamp, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useConditionalNavigation } from '#/components/hooks/useConditionalNavigation';
import { CustomProgressCircle, type CustomProgressCircleProps } from './CustomProgressCircle';

const EASING = Easing.bezier(0, 0, 0.58, 1);

interface AnimatedCustomProgressCircleProps extends Omit<CustomProgressCircleProps, 'progress'> {
  maxProgress: number;
  duration?: number;
  reanimateOnFocus?: boolean;
}

export function AnimatedCustomProgressCircle({
  maxProgress,
  duration = 1500,
  reanimateOnFocus = true,
  ...ring
}: AnimatedCustomProgressCircleProps) {
  const navigation = useConditionalNavigation();
  const progress = useSharedValue(0);
  const target = clamp(maxProgress || 0, 0, 1);

  // Effect events read the latest duration, so a change of duration alone does not restart the
  // animation.
  const fillTo = useEffectEvent((value: number) => progress.set(withTiming(value, { duration, easing: EASING })));
  const refill = useEffectEvent(() => {
    // Without this reset a ring that already stands at its target would have nothing to animate.
    progress.set(0);
    progress.set(withTiming(target, { duration, easing: EASING }));
  });

  useEffect(() => fillTo(target), [target]);
  useEffect(() => {
    if (reanimateOnFocus) return navigation?.addListener('focus', () => refill());
  }, [navigation, reanimateOnFocus]);

  return <CustomProgressCircle progress={progress} {...ring} />;
}

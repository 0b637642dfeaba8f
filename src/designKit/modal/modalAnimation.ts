import { interpolate, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { Theme } from '#/designKit/theme/Theme';
import type { ModalProgress } from './types';

export const ANIMATION_DURATION: number = Theme.duration.calm;
export const KRV_MODAL_ANIMATED_VALUE_INPUT_RANGE = [0, 1];

/** Slides a view up from the bottom edge by its own height. With reduced motion it fades in place. */
export function useSlideUpStyle(progress: ModalProgress) {
  const isReduced = useReducedMotion();

  return useAnimatedStyle(() => {
    if (isReduced) return { opacity: progress.get() };
    const percent = interpolate(progress.get(), KRV_MODAL_ANIMATED_VALUE_INPUT_RANGE, [100, 0]);
    return { transform: [{ translateY: `${percent}%` }] };
  });
}

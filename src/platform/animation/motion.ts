import { Easing, ReduceMotion, type WithTimingConfig } from 'react-native-reanimated';

/** Starts fast and settles softly: for what comes in, goes out or moves to a new place. */
export const EASE_OUT = Easing.bezier(0.2, 0.8, 0.2, 1);

/**
 * The timing of a change that also plays with reduced motion, because it is a fade or its user
 * turns it into one. Any other animation jumps to its end there.
 */
export function fadeTiming(duration: number): WithTimingConfig {
  'worklet';
  return { duration, easing: EASE_OUT, reduceMotion: ReduceMotion.Never };
}

/** Keyframes for a style's `animationName`. */
export const FADE_IN = { from: { opacity: 0 }, to: { opacity: 1 } };

import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

type LoopOptions = {
  /** Runs with reduced motion too: for the one sign that the app is still working. */
  isEssential?: boolean;
};

/** A value that runs evenly from 0 to 1, again and again. With reduced motion it rests at 0. */
export function useLoop(duration: number, { isEssential = false }: LoopOptions = {}): SharedValue<number> {
  const phase = useSharedValue(0);
  const isStill = useReducedMotion() && !isEssential;

  useEffect(() => {
    if (isStill) return;
    const round = withTiming(1, {
      duration,
      easing: Easing.linear,
      reduceMotion: ReduceMotion.Never,
    });
    phase.set(0);
    phase.set(withRepeat(round, -1, false, undefined, ReduceMotion.Never));
    return () => cancelAnimation(phase);
  }, [duration, isStill, phase]);

  return phase;
}

import { useEffect, useEffectEvent } from 'react';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useIsShown } from '#/core/navigation/useIsShown';

const STORY_DURATION = 8000;

type Options = {
  /** Of the story that shows; undefined for one that stays until the customer turns. */
  storyId: string | undefined;
  onEnd: () => void;
};

/** Moves on by itself after a while, and gives how much of that time has passed, from 0 to 1. */
export function useAutoTransit({ storyId, onEnd }: Options): SharedValue<number> {
  const fill = useSharedValue(1);
  const isStill = useReducedMotion();
  const isShown = useIsShown();
  const end = useEffectEvent(onEnd);
  const runningId = isStill || !isShown ? undefined : storyId;

  useEffect(() => {
    fill.set(1);
    if (!runningId) return;
    fill.set(0);
    fill.set(withTiming(1, { duration: STORY_DURATION, easing: Easing.linear }));
    const timer = setTimeout(end, STORY_DURATION);
    return () => {
      clearTimeout(timer);
      cancelAnimation(fill);
    };
  }, [runningId, fill]);

  return fill;
}

/*
 * Turns the state of the card stack into three animated styles, for title, hint and footer. Each
 * change of state looks up the target opacities and starts a timed fade towards them, on shared
 * values that the styles read.
 */
import { useEffect } from 'react';
import { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Theme } from '#/designKit/theme/Theme';
import { fadeTiming } from '#/platform/animation/motion';
import type { StackState } from './useScratchCardsState';

/**
 * Everything is hidden during scratching, and afterwards the footer takes the hint's place.
 */
const OPACITIES: Record<StackState, readonly [title: number, hint: number, footer: number]> = {
  shuffling: [1, 1, 0],
  ready: [1, 1, 0],
  redeeming: [1, 1, 0],
  scratching: [0, 0, 0],
  scratched: [1, 0, 1],
};

/**
 * A hook itself, so it must be called unconditionally and in the same order on each render.
 */
const useOpacityStyle = (opacity: SharedValue<number>) => useAnimatedStyle(() => ({ opacity: opacity.get() }));

/** Fades what stands around the stack in and out with its state. */
export function useScratchCardsLayoutV2(state: StackState) {
  const title = useSharedValue(1);
  const hint = useSharedValue(1);
  const footer = useSharedValue(1);

  useEffect(() => {
    const timing = fadeTiming(Theme.duration.calm);
    const [toTitle, toHint, toFooter] = OPACITIES[state];
    title.set(withTiming(toTitle, timing));
    hint.set(withTiming(toHint, timing));
    footer.set(withTiming(toFooter, timing));
  }, [state, title, hint, footer]);

  return {
    titleAnimatedStyle: useOpacityStyle(title),
    hintAnimatedStyle: useOpacityStyle(hint),
    footerAnimatedStyle: useOpacityStyle(footer),
  };
}

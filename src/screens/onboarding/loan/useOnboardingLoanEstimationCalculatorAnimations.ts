/*
 * Drives the sheet's entrance and the exchange of the two titles with Reanimated shared values.
 * Progress runs between 0 and 1, and derived values turn it into offsets that reach 0 when
 * progress is 1.
 */
import { useEffect } from 'react';
import { Easing, useDerivedValue, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

/**
 * At progress 0 a title is offset by 50, at 0.5 by 25.
 */
const TITLE_RISE = 50;
const SHEET_RISE = 1000;

const linear = (to: number, duration: number) => withTiming(to, { duration, easing: Easing.linear });

/** The sheet comes in once. The two titles take turns, as the estimate comes into view and goes. */
export function useOnboardingLoanEstimationCalculatorAnimations(isEstimateInView: boolean) {
  const titleMoveUp = useSharedValue(0);
  const estimationTitleMoveUp = useSharedValue(0);
  const fadeIn = useSharedValue(0);
  const contentMoveUp = useSharedValue(0);

  useEffect(() => {
    titleMoveUp.set(linear(isEstimateInView ? 0 : 1, 300));
    estimationTitleMoveUp.set(linear(isEstimateInView ? 1 : 0, 300));
  }, [isEstimateInView, titleMoveUp, estimationTitleMoveUp]);

  // Shared values keep their identity between renders, so this runs on mounting only. The sheet
  // moves from 500 to 1000 ms, the fade runs from 800 to 1300 ms.
  useEffect(() => {
    contentMoveUp.set(withDelay(500, linear(1, 500)));
    fadeIn.set(withDelay(800, linear(1, 500)));
  }, [contentMoveUp, fadeIn]);

  return {
    titleMoveUp,
    estimationTitleMoveUp,
    fadeIn,
    animatedTitleTranslateY: useDerivedValue(() => TITLE_RISE * (1 - titleMoveUp.get())),
    animatedTitleTranslateYForEstimation: useDerivedValue(() => TITLE_RISE * (1 - estimationTitleMoveUp.get())),
    contentHeight: useDerivedValue(() => SHEET_RISE * (1 - contentMoveUp.get())),
  };
}

import { useEffect } from 'react';
import { useAnimatedStyle, useReducedMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { ChartType } from '../chart/ChartType';

const ROW_HEIGHT = 15;
const DURATION = 400;

/** Unfolds the row under a chart of one day, and folds it under any other. */
export function useOpenPriceAndVolume(chartType: ChartType) {
  const target = chartType === ChartType.OneDay ? 1 : 0;
  const isMotionReduced = useReducedMotion();
  const progress = useSharedValue(target);
  useEffect(() => {
    progress.set(withTiming(target, { duration: isMotionReduced ? 0 : DURATION }));
  }, [progress, target, isMotionReduced]);
  return useAnimatedStyle(() => ({ height: ROW_HEIGHT * progress.get(), opacity: progress.get() }));
}

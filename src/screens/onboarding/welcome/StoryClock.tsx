import { useEffect, useEffectEvent, useState } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useBackgroundAnimationPause } from './useBackgroundAnimationPause';

const STORY_DURATION = 6000;

/** Fills the current story's bar and then ends the story. It rests in the background and with reduced motion. */
export function StoryClock({ style, onEnd }: { style: ViewStyle; onEnd: () => void }) {
  const isMotionReduced = useReducedMotion();
  const [isPaused, setIsPaused] = useState(false);
  useBackgroundAnimationPause(
    () => setIsPaused(false),
    () => setIsPaused(true),
  );

  const isPlaying = !isPaused && !isMotionReduced;
  const progress = useSharedValue(0);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    progress.set(isPlaying ? 0 : 1);
    if (!isPlaying) return;
    progress.set(withTiming(1, { duration: STORY_DURATION, easing: Easing.linear }));
    const timer = setTimeout(() => end(), STORY_DURATION);
    return () => clearTimeout(timer);
  }, [isPlaying, progress]);

  const fill = useAnimatedStyle(() => ({ transform: [{ scaleX: progress.get() }] }));
  return <Animated.View style={[style, fill]} />;
}

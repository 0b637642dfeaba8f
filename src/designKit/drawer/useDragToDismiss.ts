import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { clamp, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { ANIMATION_DURATION } from '#/designKit/modal/modalAnimation';
import type { ModalProgress } from '#/designKit/modal/types';
import { fadeTiming } from '#/platform/animation/motion';

const DRAG_SLOP = 6;
/** A flick counts as the distance that it would travel in this many seconds. */
const FLICK_SECONDS = 0.15;
const DISMISS_SHARE = 0.4;
const MAX_DISMISS_DISTANCE = 160;

type Options = {
  progress: ModalProgress;
  isVisible: boolean;
  onDismiss?: () => void;
  debouncedLayoutInterval?: number;
};

/** Lets a sheet follow the finger down. Set `onLayout` on the sheet and `gesture` on its handle. */
export function useDragToDismiss({ progress, isVisible, onDismiss, debouncedLayoutInterval = 0 }: Options) {
  const sheetHeight = useSharedValue(1);
  const [isReleased, setIsReleased] = useState(false);

  // Closing is the owner's decision: the sheet returns whenever it is still visible after a drag.
  useEffect(() => {
    if (!isReleased) return;
    setIsReleased(false);
    if (isVisible) progress.set(withTiming(1, fadeTiming(ANIMATION_DURATION)));
  }, [isReleased, isVisible, progress]);

  const release = (isFarEnough: boolean) => {
    if (isFarEnough && isVisible) onDismiss?.();
    setIsReleased(true);
  };

  const gesture = usePanGesture({
    enabled: isVisible,
    activeOffsetY: DRAG_SLOP,
    onUpdate: ({ translationY }) => {
      'worklet';
      progress.set(clamp(1 - translationY / sheetHeight.get(), 0, 1));
    },
    onDeactivate: ({ translationY, velocityY, canceled }) => {
      'worklet';
      const needed = Math.min(sheetHeight.get() * DISMISS_SHARE, MAX_DISMISS_DISTANCE);
      scheduleOnRN(release, !canceled && translationY + velocityY * FLICK_SECONDS > needed);
    },
  });

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A later measurement cancels one that is still waiting.
    sheetHeight.set(withDelay(debouncedLayoutInterval, withTiming(layout.height, { duration: 0 })));
  };

  return { gesture, onLayout };
}

import { useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { PlottedPoint } from './types';
import type { Pointer } from './usePointer';

/** The point under a cursor, for texts. It renders its component at every new point, so keep that one small. */
export function usePointedPoint(pointer: Pointer | undefined): PlottedPoint | null {
  const [point, setPoint] = useState<PlottedPoint | null>(null);
  useAnimatedReaction(
    () =>
      pointer?.isActive.get()
        ? { x: pointer.dataX.get(), y: pointer.dataY.get(), left: pointer.x.get(), top: pointer.y.get() }
        : null,
    (current) => scheduleOnRN(setPoint, current),
  );
  return point;
}

import { type ComponentRef, type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/**
 * For the view around a flow's step. A phone's screen reader finds the new step by itself. `isArrival` is for a page that
 * takes the place of a flow, such as its outcome: it is new as soon as it shows.
 */
export function useStepFocus(_step: string, _isArrival = false): RefObject<ComponentRef<typeof View> | null> {
  return useRef<ComponentRef<typeof View>>(null);
}

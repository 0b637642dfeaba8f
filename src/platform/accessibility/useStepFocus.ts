import { type ComponentRef, type RefObject, useRef } from 'react';
import type { View } from 'react-native';

/** For the view around a flow's step. A phone's screen reader finds the new step by itself. */
export function useStepFocus(_step: string): RefObject<ComponentRef<typeof View> | null> {
  return useRef<ComponentRef<typeof View>>(null);
}

import { type ComponentRef, createContext, type RefObject, useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo, type View } from 'react-native';

/** Whether a phone's screen reader has been led to the screen that this stands on. */
export const HasOpened = createContext<RefObject<boolean>>({ current: true });

/**
 * For the view around a flow's step. A phone's screen reader finds the new step by itself. `isArrival` is for a page that
 * takes the place of a flow, such as its outcome: it is new as soon as it shows, and a phone says its `step` unless the
 * whole screen is new.
 */
export function useStepFocus(step: string, isArrival = false): RefObject<ComponentRef<typeof View> | null> {
  const hasOpened = useContext(HasOpened);
  useEffect(() => {
    if (isArrival && step && hasOpened.current) {
      AccessibilityInfo.announceForAccessibilityWithOptions(step, { queue: true });
    }
  }, [step, isArrival, hasOpened]);
  return useRef<ComponentRef<typeof View>>(null);
}

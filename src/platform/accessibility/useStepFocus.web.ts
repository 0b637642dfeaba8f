import { type ComponentRef, type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { focusArrival, isFocusLost, setArrival } from './browser/arrival';

/** The control that led on has gone with its step, so keys and screen readers go on from the new step's heading. */
export function useStepFocus(step: string, isArrival = false): RefObject<ComponentRef<typeof View> | null> {
  const view = useRef<ComponentRef<typeof View>>(null);
  const arrivedStep = useRef(isArrival ? undefined : step);

  useEffect(() => {
    if (arrivedStep.current === step) return;
    arrivedStep.current = step;
    // In a browser a view is its element.
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    setArrival(element);
    // A button that stands in both steps would keep the focus, and Enter pressed again would do what it says now.
    element.querySelector<HTMLElement>('button:focus')?.blur();
    // An outcome may come by itself, while the page around it has the focus.
    const isFree = () => isFocusLost() || (isArrival && document.activeElement?.contains(element));
    const frame = requestAnimationFrame(() => isFree() && focusArrival());
    return () => cancelAnimationFrame(frame);
  }, [step, isArrival]);

  return view;
}

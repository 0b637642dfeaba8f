import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useRef } from 'react';
import { HasOpened } from '#/platform/accessibility/useStepFocus';

export interface ScreenTransitionProps {
  animation: NativeStackNavigationOptions['animation'];
  children: ReactNode;
}

/** On a phone the native stack moves the screens itself. */
export function ScreenTransition({ children }: ScreenTransitionProps) {
  const hasOpened = useRef(false);
  // Runs after the effects of what the screen opens with.
  useEffect(() => {
    hasOpened.current = true;
  }, []);
  return <HasOpened value={hasOpened}>{children}</HasOpened>;
}

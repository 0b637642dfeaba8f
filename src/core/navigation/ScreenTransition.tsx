import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

export interface ScreenTransitionProps {
  animation: NativeStackNavigationOptions['animation'];
  children: ReactNode;
}

/** On a phone the native stack moves the screens itself. */
export function ScreenTransition({ children }: ScreenTransitionProps) {
  return children;
}

import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function watchAppState(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** Whether the customer can see this screen: no other lies over it, and the app is not in the background. */
export function useIsShown(): boolean {
  const isFocused = useIsFocused();
  const isInFront = useSyncExternalStore(watchAppState, () => AppState.currentState !== 'background');
  return isFocused && isInFront;
}

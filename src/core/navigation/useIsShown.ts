import { useIsFocused } from '@react-navigation/native';
import { useIsAppInFront } from './useIsAppInFront';

/** Whether the customer can see this screen: no other lies over it, and the app is not in the background. */
export function useIsShown(): boolean {
  const isFocused = useIsFocused();
  return useIsAppInFront() && isFocused;
}

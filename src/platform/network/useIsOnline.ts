import { useNetInfo } from '@react-native-community/netinfo';

/** A connection that is not known yet counts as online. */
export function useIsOnline(): boolean {
  return useNetInfo().isConnected !== false;
}

import { addEventListener } from '@react-native-community/netinfo';

export type NetworkState = { isOnline: boolean; connectionType: string };

/** Reports the state now and at every change, until the function that it returns is called. */
export const watchNetwork = (listener: (state: NetworkState) => void): (() => void) =>
  addEventListener(({ isConnected, type }) => listener({ isOnline: isConnected !== false, connectionType: type }));

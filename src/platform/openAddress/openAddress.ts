import { Linking } from 'react-native';

/** Rejects when nothing on the phone takes the address. */
export const openAddress = (url: string): Promise<void> => Linking.openURL(url);

import { Linking } from 'react-native';

/** `downloadUrl` leads to the app's page in this phone's store. */
export const updateApp = (downloadUrl: string): Promise<void> => Linking.openURL(downloadUrl);

import { applicationId } from 'expo-application';
import { Linking } from 'react-native';

/** Opens the store itself. A phone without one takes the download page. */
export const updateApp = (downloadUrl: string): Promise<void> =>
  Linking.openURL(`market://details?id=${applicationId}`).catch(() => Linking.openURL(downloadUrl));

import { getAppIconName, setAlternateAppIcon, supportsAlternateIcons } from 'expo-alternate-app-icons';
import type { AppIcons } from './AppIcons';

export const launcherIcons: AppIcons = {
  isSupported: async () => supportsAlternateIcons,
  getAppIcon: async () => getAppIconName() ?? 'Default',
  setAppIcon: async (name) => void (await setAlternateAppIcon(name === 'Default' ? null : name)),
};

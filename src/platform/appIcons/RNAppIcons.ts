import type { AppIcons } from './AppIcons';

const load = async () => (await import('./launcherIcons')).launcherIcons;

/** The module behind it loads when the settings first ask. */
export const RNAppIcons: AppIcons = {
  isSupported: async () => (await load()).isSupported(),
  getAppIcon: async () => (await load()).getAppIcon(),
  setAppIcon: async (name) => (await load()).setAppIcon(name),
};

import { Asset } from 'expo-asset';
import type { AppIcons } from './AppIcons';
import { APP_ICON_NAMES, APP_ICON_PICTURES } from './appIconPictures';

const KEY = 'appIcon';

function showInTab(chosen: string | null) {
  const name = APP_ICON_NAMES.find((known) => known === chosen);
  const link = document.querySelector('link[rel~="icon"]');
  if (!name || !link) return;
  link.setAttribute('type', 'image/png');
  link.setAttribute('href', Asset.fromModule(APP_ICON_PICTURES[name]).uri);
}

showInTab(localStorage.getItem(KEY));

/** A browser has no launcher: its tab shows the icon. */
export const launcherIcons: AppIcons = {
  isSupported: async () => true,
  getAppIcon: async () => localStorage.getItem(KEY) ?? 'Default',
  async setAppIcon(name) {
    localStorage.setItem(KEY, name);
    showInTab(name);
  },
};

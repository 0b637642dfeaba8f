import { chooseModule } from '#/platform/standIns/chooseModule';

/** The launcher icons among which a customer may choose. */
export type AppIcons = {
  isSupported(): Promise<boolean>;
  getAppIcon(): Promise<string>;
  setAppIcon(name: string): Promise<void>;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    appIcons: AppIcons;
  }
}

/** Without the native module there is one icon and no way to change it. */
export const RNAppIcons = chooseModule('appIcons', () => ({
  isSupported: async () => false,
  getAppIcon: async () => 'default',
  setAppIcon: () => Promise.reject(new Error('This build has no alternate icons.')),
}));

import { BackHandler } from 'react-native';
import { chooseModule } from '#/platform/standIns/chooseModule';
import { createFastStore } from '#/platform/storage/fastStore';
import { setSystemDialogLocale } from '#/platform/systemDialog/systemLanguage';
import { announceLanguage, setScreenCaptureBlocked } from './host';

type MaliciousApp = { appName: string; packageName: string };

/** The bank's own native library. */
type SharedLibrary = {
  /** Side-loaded apps with excessive permissions. `excludedPackages` is a comma-separated list. */
  getMaliciousApps(excludedPackages: string, includeStoreApps: boolean): Promise<MaliciousApp[]>;
  enableScreenMirroringDetection(isOn: boolean): void;
  setLocale(locale: string): void;
  isCallKitSupported(): Promise<boolean>;
  checkDeviceLocked(): Promise<boolean>;
  /** Android only. Returns the function that ends the listening. */
  onDeviceLocked(listener: (isLocked: boolean) => void): () => void;
  exitApp(): void;
};

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    sharedLibrary: SharedLibrary;
  }
}

/** The stand-in finds the apps that the practice page has "installed" on this phone. */
export const KorvelSharedLibrary = chooseModule('sharedLibrary', () => ({
  async getMaliciousApps(excludedPackages) {
    const installed: MaliciousApp[] = JSON.parse(createFastStore('phone').get('sideLoadedApps') ?? '[]');
    const excluded = excludedPackages.split(',').map((name) => name.trim());
    return installed.filter(({ packageName }) => !excluded.includes(packageName));
  },
  enableScreenMirroringDetection: (isOn) => void setScreenCaptureBlocked(isOn),
  setLocale(locale) {
    setSystemDialogLocale(locale);
    announceLanguage(locale);
  },
  isCallKitSupported: async () => false,
  checkDeviceLocked: async () => false,
  onDeviceLocked: () => () => {},
  exitApp: () => BackHandler.exitApp(),
}));

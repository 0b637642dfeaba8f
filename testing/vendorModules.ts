import { config } from '#/core/config/config';
import { configureVendorModules, type VendorModules } from '#/platform/standIns/chooseModule';

// Stands in a release that is bundled only to be looked at, in place of the modules that a real one links.
const module = new Proxy({}, {}) as never;
const modules: Partial<VendorModules> = {
  authenticator: module,
  bluetoothDevices: module,
  chat: module,
  deviceRisk: module,
  HkIclAppToApp: module,
  identityCheck: module,
  phoneWallet: module,
  pushMessaging: module,
  remoteLog: module,
  screenRecording: module,
  sharedLibrary: module,
  videoCalls: module,
  voiceCalls: module,
};
configureVendorModules({ modules, allowStandIns: config.allowStandIns });

import { config } from '#/core/config/config';
import { configureVendorModules, type VendorModules } from '#/platform/standIns/chooseModule';

// Stand in a release that is built only to be tried, in place of the modules that a real one links.

/** Serves as whatever a module may answer: a promise of nothing, or the end of a subscription. */
function answerNothing() {
  const nothing = Promise.resolve();
  return Object.assign(() => undefined, {
    // biome-ignore lint/suspicious/noThenProperty: it is awaited like a promise.
    then: nothing.then.bind(nothing),
    catch: nothing.catch.bind(nothing),
    finally: nothing.finally.bind(nothing),
  });
}

const moduleWith = (answers: object) =>
  new Proxy(answers, { get: (own, name) => Reflect.get(own, name) ?? answerNothing }) as never;
const module = moduleWith({});

const modules: Partial<VendorModules> = {
  authenticator: moduleWith({ init: async () => true, getDeviceStatus: async () => ({ deviceId: 'new phone' }) }),
  bluetoothDevices: module,
  chat: module,
  deviceRisk: module,
  HkIclAppToApp: module,
  identityCheck: module,
  phoneWallet: module,
  pushMessaging: module,
  remoteLog: module,
  screenRecording: module,
  sharedLibrary: moduleWith({ getMaliciousApps: async () => [] }),
  videoCalls: module,
  voiceCalls: module,
};
configureVendorModules({ modules, allowStandIns: config.allowStandIns });

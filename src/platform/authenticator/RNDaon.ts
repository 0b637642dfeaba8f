import { chooseModule } from '#/platform/standIns/chooseModule';
import { createAuthenticatorStandIn } from './standIn/createAuthenticatorStandIn';
import type { AuthenticatorBridge } from './types';

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    authenticator: AuthenticatorBridge;
  }
}

let chosen: AuthenticatorBridge | undefined;

// Chosen at the first call, because this file may load before the build has named its modules.
function sdk(): AuthenticatorBridge {
  chosen ??= chooseModule('authenticator', createAuthenticatorStandIn);
  return chosen;
}

export const RNDaon: AuthenticatorBridge = {
  init: (params) => sdk().init(params),
  preload: async () => sdk().preload(),
  getDeviceStatus: () => sdk().getDeviceStatus(),
  discover: () => sdk().discover(),
  getSupportedAuthenticator: (aaid) => sdk().getSupportedAuthenticator(aaid),
  deregisterAuthenticator: (aaid) => sdk().deregisterAuthenticator(aaid),
  deregisterAllAuthenticators: () => sdk().deregisterAllAuthenticators(),
  registerAuthenticator: (...args) => sdk().registerAuthenticator(...args),
  authenticate: (...args) => sdk().authenticate(...args),
  onAdosDataVerificationCallback: (...args) => sdk().onAdosDataVerificationCallback(...args),
  singleShotAuthenticate: (aaids) => sdk().singleShotAuthenticate(aaids),
  notifySDKResult: (...args) => sdk().notifySDKResult(...args),
  loadTranslations: (texts) => sdk().loadTranslations(texts),
  setIsSecondFactor: (flag) => sdk().setIsSecondFactor(flag),
  setHasAlternativeAuthenticators: (flag) => sdk().setHasAlternativeAuthenticators(flag),
  loadFaceConfiguration: () => sdk().loadFaceConfiguration(),
  closeIosSelfieRegistrationUI: () => sdk().closeIosSelfieRegistrationUI(),
  enforceCameraClosure: () => sdk().enforceCameraClosure(),
  startJsTicker: (eventName) => sdk().startJsTicker(eventName),
  stopJsTicker: () => sdk().stopJsTicker(),
  addListener: (...args) => sdk().addListener(...args),
};

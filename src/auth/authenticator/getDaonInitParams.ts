import { config } from '#/core/config/config';
import { Aaid } from '#/platform/authenticator/sdkConstants';
import { IS_ANDROID, IS_IOS } from '#/platform/device/operatingSystem';

const IOS_PARAMS = {
  'com.daon.face.embedded.ui.enabled': 'false',
  'com.daon.finger.embedded.ui.enabled': 'false',
  [`com.daon.${Aaid.silent}.keys.accessibility`]: 'true',
  [`com.daon.${Aaid.passcode}.keys.accessibility`]: 'true',
  [`com.daon.${Aaid.adosFace}.keys.accessibility`]: 'true',
  'com.daon.sdk.exclude.invalidAuthenticators': 'false',
};

const ANDROID_PARAMS = {
  'com.daon.sdk.extendedErrorCodes': 'true',
  'com.daon.sdk.forceFingerprintAPIUsage': 'true',
  'com.daon.finger.silent': 'true',
};

export const getDaonInitParams = (silentPasscode: boolean): Record<string, string> => ({
  'com.daon.sdk.ados.enabled': 'true',
  'com.daon.sdk.deviceInfo': 'true',
  'com.daon.sdk.log': String(config.daon.extendedLog),
  'com.daon.face.liveness.ifp': 'true',
  'com.daon.face.requireInjectionDetectionPayload': 'true',
  ...(IS_IOS ? IOS_PARAMS : {}),
  ...(IS_ANDROID ? ANDROID_PARAMS : {}),

  'com.daon.sdk.passcode.ados.version': '2',
  'com.daon.passcode.silent': String(silentPasscode),

  'com.daon.face.liveness.active.type': 'blink',
  'com.daon.face.liveness.passive.type': 'server',
  'com.daon.face.liveness.timeout': '20000',
  'com.daon.face.recognition.timeout': '20000',
});

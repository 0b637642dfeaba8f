import { amplitudeSdk } from '#/platform/analytics/amplitudeSdk';
import { AmplitudeStorage } from './AmplitudeStorage';

export const amplitudeInstance = {
  init: () => amplitudeSdk.init(AmplitudeStorage),
  getDeviceId: () => amplitudeSdk.getDeviceId(),
  getSessionId: () => amplitudeSdk.getSessionId(),
  setCustomerId: (customerId: string) => amplitudeSdk.setUserId(customerId),
  clearCustomerId: () => amplitudeSdk.setUserId(undefined),
  clearUserProperties: () => amplitudeSdk.clearUserProperties(),
  attachAppsFlyerInfoToAmplitude(appsFlyerId: string | undefined) {
    if (appsFlyerId) amplitudeSdk.setUserProperties({ appsFlyerId });
  },
};

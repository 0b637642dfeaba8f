import type { DeviceFacts } from './getDeviceFacts';

export const getDeviceFacts = (): DeviceFacts => ({
  deviceOs: 'web',
  deviceSystemVersion: '',
  deviceModel: navigator.userAgent,
  deviceLocalization: navigator.language,
  buildNumber: 'web',
});

import { OSTypes } from '#/platform/device/operatingSystem';

/** A browser plays an Android phone, unless `walletPlatform` in its local storage says "ios". */
export const getWalletPlatform = (): OSTypes =>
  localStorage.getItem('walletPlatform') === OSTypes.Ios ? OSTypes.Ios : OSTypes.Android;

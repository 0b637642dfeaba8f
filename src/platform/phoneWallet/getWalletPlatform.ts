import { IS_IOS, OSTypes } from '#/platform/device/operatingSystem';

export const getWalletPlatform = (): OSTypes => (IS_IOS ? OSTypes.Ios : OSTypes.Android);

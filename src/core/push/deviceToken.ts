import { unlessSilent } from '#/core/device/unlessSilent';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { pushMessaging } from '#/platform/push/pushMessaging';

/** The service through which the bank reaches the token. */
export const PUSH_CHANNEL = IS_IOS ? 'APNS' : 'GCM';

// Where the network keeps the push service out, the phone never says so. Nobody's login or logout may wait for that.
export const getDeviceToken = () => unlessSilent(pushMessaging.getToken());
export const deleteDeviceToken = () => unlessSilent(pushMessaging.deleteToken());

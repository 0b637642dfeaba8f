import { IS_IOS } from '#/platform/device/operatingSystem';
import { pushMessaging } from '#/platform/push/pushMessaging';

/** The service through which the bank reaches the token. */
export const PUSH_CHANNEL = IS_IOS ? 'APNS' : 'GCM';

const PATIENCE = 5000;

/** Where the network keeps the push service out, the phone never says so. Nobody's login or logout may wait for that. */
const unlessSilent = <Answer>(answer: Promise<Answer>) =>
  Promise.race([answer, new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE))]);

export const getDeviceToken = () => unlessSilent(pushMessaging.getToken());

export const deleteDeviceToken = () => unlessSilent(pushMessaging.deleteToken());

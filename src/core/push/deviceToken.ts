import { unlessSilent } from '#/core/device/unlessSilent';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { pushMessaging } from '#/platform/push/pushMessaging';

/** The service through which the bank reaches the token. */
export const PUSH_CHANNEL = IS_IOS ? 'APNS' : 'GCM';

/** Where the network keeps the push service out, the phone never says so. Some phones have no such service at all. */
const unlessItFails = <Answer>(answer: Promise<Answer>) =>
  unlessSilent(answer).catch((error: unknown) => {
    Logger.warn(error, { debugMessage: 'The push service failed' }, { squad: Squad.CUSTOMER, journey: Journey.SHARED });
    return undefined;
  });

export const getDeviceToken = () => unlessItFails(pushMessaging.getToken());
export const deleteDeviceToken = () => unlessItFails(pushMessaging.deleteToken());

import { IS_IOS } from '#/platform/device/operatingSystem';
import { pushMessaging } from '#/platform/push/pushMessaging';

/** The service through which the bank reaches the token. */
export const PUSH_CHANNEL = IS_IOS ? 'APNS' : 'GCM';

export const getDeviceToken = (): Promise<string | undefined> => pushMessaging.getToken();

import { AppState } from 'react-native';
import { checkCanOpenUrl } from '#/core/device/urls';
import { isRecord } from '#/core/errors/isRecord';
import { createAndroidNotificationChannel } from '#/core/push/createAndroidNotificationChannel';
import { setInitialDeeplink } from '#/core/state/appSlice';
import type { AppDispatch } from '#/core/state/types';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { pushMessaging } from '#/platform/push/pushMessaging';
import type { PushMessage } from '#/platform/push/types';
import { logPushFailure } from './logPushFailure';
import { onOpenNotification, type RecordHandler } from './onOpenNotification';
import { toVendorMessageCode } from './vendorPushHandler';

/** Within this time, the same notification again is one press that the phone has reported twice. */
const SAME_PRESS_TIME = 2000;

export const loadReceiver = () => import('./receiveNotification');

/** On iOS the marketing services send messages of their own shape, which carry a link. */
function getVendorLink({ data = {} }: PushMessage): { link: unknown } | undefined {
  if (!IS_IOS) return undefined;
  if (data._sid === 'SFMC') return { link: data._od };
  if (data.moengage !== undefined) return { link: isRecord(data.app_extra) && data.app_extra.moe_deeplink };
  return undefined;
}

async function handleInitialNotification(dispatch: AppDispatch, handler: RecordHandler): Promise<void> {
  const message = pushMessaging.getInitialNotification();
  if (!message) return;
  const vendor = getVendorLink(message);
  if (!vendor) onOpenNotification(message, handler);
  else if (typeof vendor.link === 'string' && (await checkCanOpenUrl(vendor.link)))
    dispatch(setInitialDeeplink(vendor.link));
}

function oncePerPress(handler: RecordHandler): RecordHandler {
  let last: { id?: string; at: number } = { at: 0 };
  return (record) => {
    const id = record.notificationId ?? record.messageCode;
    const isRepeat = id === last.id && Date.now() - last.at < SAME_PRESS_TIME;
    last = { id, at: Date.now() };
    if (!isRepeat) handler(record);
  };
}

/** Hands every push that is to be opened to `onOpen`, until the returned function is called. */
export function listenToPushes(dispatch: AppDispatch, onOpen: RecordHandler): () => void {
  const handler = oncePerPress(onOpen);
  const channels = createAndroidNotificationChannel();

  handleInitialNotification(dispatch, handler).catch((error) =>
    logPushFailure(error, 'Failed to get initial push notification on App open.'),
  );

  async function receive(message: PushMessage) {
    const isForeground = AppState.currentState === 'active';
    const [{ onReceiveNotification }] = await Promise.all([loadReceiver(), channels]);
    await onReceiveNotification(message, isForeground, handler);
  }

  async function open(message: PushMessage) {
    const vendor = getVendorLink(message);
    if (vendor) handler({ messageCode: toVendorMessageCode(vendor.link), data: {} });
    else onOpenNotification(message, handler);
  }

  const subscriptions = [
    pushMessaging.onOpened((message) => open(message).catch(logPushFailure)),
    pushMessaging.onMessage((message) => receive(message).catch(logPushFailure)),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

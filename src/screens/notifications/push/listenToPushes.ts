import { AppState } from 'react-native';
import { checkCanOpenUrl } from '#/core/device/urls';
import { createAndroidNotificationChannel } from '#/core/push/createAndroidNotificationChannel';
import { setInitialDeeplink } from '#/core/state/appSlice';
import type { AppDispatch } from '#/core/state/types';
import { pushMessaging } from '#/platform/push/pushMessaging';
import type { PushMessage } from '#/platform/push/types';
import { getVendorLink } from './getVendorLink';
import { logPushFailure } from './logPushFailure';
import { onOpenNotification, type RecordHandler } from './onOpenNotification';

/** Within this time, the same notification again is one press that the phone has reported twice. */
const SAME_PRESS_TIME = 2000;

export const loadReceiver = () => import('./receiveNotification');

function oncePerPress<Pressed>(handler: (pressed: Pressed) => unknown, idOf: (pressed: Pressed) => unknown) {
  let last: { id?: unknown; at: number } = { at: 0 };
  return (pressed: Pressed) => {
    const id = idOf(pressed);
    const isRepeat = id === last.id && Date.now() - last.at < SAME_PRESS_TIME;
    last = { id, at: Date.now() };
    return isRepeat ? undefined : handler(pressed);
  };
}

/** Hands every push that is to be opened to `onOpen`, until the returned function is called. */
export function listenToPushes(dispatch: AppDispatch, onOpen: RecordHandler): () => void {
  const handler = oncePerPress(onOpen, ({ notificationId, messageCode }) => notificationId ?? messageCode);
  const openLink = oncePerPress(
    async (link: unknown) => {
      if (typeof link === 'string' && (await checkCanOpenUrl(link))) dispatch(setInitialDeeplink(link));
    },
    (link) => link,
  );
  const channels = createAndroidNotificationChannel();

  async function receive(message: PushMessage) {
    const isForeground = AppState.currentState === 'active';
    const [{ onReceiveNotification }] = await Promise.all([loadReceiver(), channels]);
    await onReceiveNotification(message, isForeground, handler);
  }

  async function open(message: PushMessage) {
    const vendor = getVendorLink(message);
    if (vendor) await openLink(vendor.link);
    else onOpenNotification(message, handler);
  }

  async function openInitial() {
    const message = pushMessaging.getInitialNotification();
    if (message) await open(message);
  }
  openInitial().catch((error) => logPushFailure(error, 'Failed to get initial push notification on App open.'));

  const subscriptions = [
    pushMessaging.onOpened((message) => open(message).catch(logPushFailure)),
    pushMessaging.onMessage((message) => receive(message).catch(logPushFailure)),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

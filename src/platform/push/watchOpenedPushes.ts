import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type NotificationResponse,
} from 'expo-notifications';
import type { PushMessaging } from './types';

export const watchOpenedPushes: PushMessaging['onOpened'] = (listener) => {
  function report({ notification }: NotificationResponse) {
    // The phone keeps the last one, which would open again after a restart from within the app.
    clearLastNotificationResponse();
    listener(notification.request.content.data ?? {});
  }

  const launch = getLastNotificationResponse();
  if (launch) report(launch);
  const subscription = addNotificationResponseReceivedListener(report);
  return () => subscription.remove();
};

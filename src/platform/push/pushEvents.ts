import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type Notification,
  type NotificationResponse,
} from 'expo-notifications';
import type { PushEvents, PushMessage } from './types';

/** iOS keeps what the sender has added beside the text apart. */
const toMessage = ({ request: { content, trigger } }: Notification): PushMessage => ({
  notification: content,
  data: (trigger && 'payload' in trigger && trigger.payload) || content.data,
});

function take({ notification }: NotificationResponse): PushMessage {
  // The phone keeps the last one, which would open again after a restart from within the app.
  clearLastNotificationResponse();
  return toMessage(notification);
}

export const pushEvents: PushEvents = {
  onMessage(listener) {
    const subscription = addNotificationReceivedListener((notification) => {
      const { trigger } = notification.request;
      // What the app shows itself is reported here too.
      if (trigger && 'type' in trigger && trigger.type === 'push') listener(toMessage(notification));
    });
    return () => subscription.remove();
  },
  onOpened(listener) {
    const subscription = addNotificationResponseReceivedListener((response) => listener(take(response)));
    return () => subscription.remove();
  },
  getInitialNotification() {
    const launch = getLastNotificationResponse();
    return launch ? take(launch) : undefined;
  },
};

import {
  AndroidImportance,
  cancelScheduledNotificationAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import type { NotificationDisplay } from './types';

const AQUA = '#00FFFF';

// With the app in front, the system shows only what the app has decided to show.
setNotificationHandler({
  async handleNotification({ request: { trigger } }) {
    const isOwn = !(trigger && 'type' in trigger && trigger.type === 'push');
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: false };
  },
});

export const notificationDisplay: NotificationDisplay = {
  createChannel: ({ id, name, description, isImportant }) =>
    setNotificationChannelAsync(id, {
      name,
      description,
      importance: isImportant ? AndroidImportance.HIGH : AndroidImportance.DEFAULT,
      enableLights: true,
      enableVibrate: true,
      lightColor: AQUA,
    }),
  show: ({ id, title, body, data, channelId, sound = 'default', timestamp }) =>
    scheduleNotificationAsync({
      identifier: id,
      content: { title, body, data: { ...data }, sound },
      trigger: timestamp ? { type: SchedulableTriggerInputTypes.DATE, date: timestamp, channelId } : { channelId },
    }),
  cancelScheduled: (id) => cancelScheduledNotificationAsync(id),
};

import { config } from '#/core/config/config';
import { isPushNotificationEnabled } from '#/core/device/permissions';
import { apolloClient } from '#/core/graphql/apolloClient';
import { forgetAnswers } from '#/core/graphql/knownAnswers';
import { createAndroidNotificationChannel } from '#/core/push/createAndroidNotificationChannel';
import { uuid } from '#/platform/crypto/random';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { notificationDisplay } from '#/platform/localNotifications/notificationDisplay';
import type { PushMessage } from '#/platform/push/types';
import { getVendorLink } from './getVendorLink';
import { logPushFailure } from './logPushFailure';
import { normalizeData, onOpenNotification, type RecordHandler } from './onOpenNotification';

/** Only what runs out within minutes may interrupt the customer. Its screen then says it all. */
const URGENT_CODES: readonly unknown[] = ['RDX_VERIFICATION'];

const shouldAutoTriggerOnForeground = (code: unknown) => URGENT_CODES.includes(code);
const shouldHideOnForeground = shouldAutoTriggerOnForeground;

const asText = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

function updateUnreadNotificationCount() {
  apolloClient
    .refetchQueries({
      include: 'active',
      onQueryUpdated: ({ queryName }) => queryName === 'GetNotificationsUnreadCount',
    })
    .then(undefined, logPushFailure);
}

/** Shows a message that has arrived, or opens it at once if it is urgent and the app is in front. */
export async function onReceiveNotification(
  message: PushMessage,
  isForeground: boolean,
  handler?: RecordHandler,
): Promise<void> {
  // Often it is the only word that the bank sends of a change.
  forgetAnswers();
  updateUnreadNotificationCount();
  if (!(await isPushNotificationEnabled())) return;

  // A marketing message keeps its link, for when it is pressed.
  const payload = getVendorLink(message) ? { ...message.data } : normalizeData(message.data);
  const title = asText(IS_IOS ? message.notification?.title : message.data?.['pinpoint.notification.title']);
  const body = asText(IS_IOS ? message.notification?.body : message.data?.['pinpoint.notification.body']);
  if (!title || !body) return;

  if (isForeground && handler && shouldAutoTriggerOnForeground(payload.messageCode))
    onOpenNotification(message, handler);
  if (isForeground && shouldHideOnForeground(payload.messageCode)) return;

  await notificationDisplay.show({
    id: asText(payload.notificationId) ?? uuid(),
    title,
    body,
    data: payload,
    channelId: config.androidNotificationChannelId,
    sound: IS_IOS ? asText(payload.sound) : undefined,
  });
}

/** May run while no screen exists, so it opens nothing. */
export async function androidPushNotificationsBgHandler(message: PushMessage): Promise<void> {
  if (IS_IOS) return;
  await createAndroidNotificationChannel();
  if (!message.data) return;
  try {
    await onReceiveNotification(message, false);
  } catch (error) {
    logPushFailure(error, 'Failed to process Android background push notification.');
    throw error;
  }
}

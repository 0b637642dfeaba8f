/*
 * Creates two Android notification channels, one for promotions and one marked important, and does
 * nothing on other platforms.
 */
import { config } from '#/core/config/config';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { notificationDisplay } from '#/platform/localNotifications/notificationDisplay';

/** Never fails. The app posts on the main channel, the marketing services on the other. */
export async function createAndroidNotificationChannel(): Promise<void> {
  if (!IS_ANDROID) return;
  // `allSettled` waits for both and turns a rejection into a result, so one failing channel
  // neither stops the other nor rejects for the caller.
  await Promise.allSettled([
    notificationDisplay.createChannel({
      id: config.androidNotificationPromoChannelId,
      name: 'Kiv Bank Promotions & Offers Channel',
      description: 'Marketing messages, promotions, and special offers',
      isImportant: false,
    }),
    notificationDisplay.createChannel({
      id: config.androidNotificationChannelId,
      name: 'Kiv Bank Channel',
      isImportant: true,
    }),
  ]);
}

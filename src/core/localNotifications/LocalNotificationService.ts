import './texts';
import { config } from '#/core/config/config';
import { unlessSilent } from '#/core/device/unlessSilent';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { notificationDisplay } from '#/platform/localNotifications/notificationDisplay';

export const LocalNotificationId = { RESUME_ONBOARDING_NOTIFICATION: 'resumeOnboardingNotification' } as const;
export type LocalNotificationId = (typeof LocalNotificationId)[keyof typeof LocalNotificationId];

const localNotificationConfigMap = {
  [LocalNotificationId.RESUME_ONBOARDING_NOTIFICATION]: {
    title: 'onboarding.pushNotification.resumeOnboarding.title',
    body: 'onboarding.pushNotification.resumeOnboarding.body',
    delay: config.localNotification.resumeOnboardingNotificationTimer ?? 0,
  },
} as const;

const logFailure = (error: unknown) => Logger.error(error, {}, { squad: Squad.APS, journey: Journey.PUSH_HANDLER });

/** A reminder is never worth stopping what the customer is doing: neither of these fails, or waits for long. */
export const LocalNotificationService = {
  async schedule(id: LocalNotificationId, translate: TranslationFunction): Promise<void> {
    const { title, body, delay } = localNotificationConfigMap[id];
    const shown = notificationDisplay.show({
      id,
      title: translate(title),
      body: translate(body),
      channelId: config.androidNotificationChannelId,
      timestamp: delay > 0 ? Date.now() + delay : undefined,
    });
    await unlessSilent(shown).catch(logFailure);
  },

  async cancel(id: LocalNotificationId): Promise<void> {
    await unlessSilent(notificationDisplay.cancelScheduled(id)).catch(logFailure);
  },
};

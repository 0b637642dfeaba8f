import { cancelScheduled } from '#/platform/localNotifications/cancelScheduled';

export const LocalNotificationId = { RESUME_ONBOARDING_NOTIFICATION: 'resumeOnboardingNotification' } as const;
export type LocalNotificationId = (typeof LocalNotificationId)[keyof typeof LocalNotificationId];

export const LocalNotificationService = {
  /** Does nothing when none is pending. */
  cancel: (id: LocalNotificationId): Promise<void> => cancelScheduled(id),
};

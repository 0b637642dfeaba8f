import type { RootState } from '#/core/state/types';

/** A link or an opened notification is waiting for the customer to log in. */
export const hasNotificationDeeplink = ({ app, notifications }: RootState): boolean =>
  Boolean(app.initialDeeplink || (notifications.notificationHandlerAfterAuth && notifications.notificationAfterAuth));

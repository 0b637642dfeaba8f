import type { Feature } from '#/core/features/feature';
import { pushMessaging } from '#/platform/push/pushMessaging';

export const notificationsFeature: Feature = {
  name: 'notifications',
  // The bank still has the token, and would go on sending a forgotten customer's messages to this phone.
  onWipe: async () => () => pushMessaging.deleteToken(),
};

import type { Feature } from '#/core/features/feature';
import { Routes } from '#/core/navigation/routes';
import { deleteDeviceToken } from '#/core/push/deviceToken';

declare module '#/core/navigation/routes' {
  interface RouteParams {
    NotificationCentre: undefined;
    NotificationSettings: undefined;
  }
}

export const notificationsFeature: Feature = {
  name: 'notifications',
  routes: {
    NotificationCentre: {
      load: async () => (await import('./centre/NotificationCentreScreen')).NotificationCentreScreen,
    },
    NotificationSettings: {
      load: async () => (await import('./settings/NotificationSettingsScreenV2')).NotificationSettingsScreenV2,
    },
  },
  links: { 'notification-settings': async () => (link) => link.open(Routes.NotificationSettings) },
  // The bank still has the token, and would go on sending a forgotten customer's messages to this phone.
  onWipe: async () => () => deleteDeviceToken(),
};

import type { Feature } from '#/core/features/feature';

export const notificationsFeature: Feature = {
  name: 'notifications',
};

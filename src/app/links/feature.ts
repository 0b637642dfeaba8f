import type { Feature } from '#/core/features/feature';
import { notificationsReducer } from '#/screens/notifications/notificationsSlice';

export const linksFeature: Feature = {
  name: 'links',
  // A push that is pressed before the login waits there.
  reducers: { notifications: notificationsReducer },
  linkRouter: async () => (await import('./linkRouter')).linkRouter,
};

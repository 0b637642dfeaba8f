import type { Feature } from '#/core/features/feature';
import { notificationsReducer } from '#/store/notifications/notificationsSlice';

export const notificationsFeature: Feature = {
  name: 'notifications',
  reducers: { notifications: notificationsReducer },
};

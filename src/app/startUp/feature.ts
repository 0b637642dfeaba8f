import type { Feature } from '#/core/features/feature';
import { notificationsReducer } from '#/store/notifications/notificationsSlice';

export const startUpFeature: Feature = {
  name: 'startUp',
  reducers: { notifications: notificationsReducer },
};

import { createAction, createReducer } from '@reduxjs/toolkit';
import type { NotificationRecord } from '#/core/push/PushHandler';
import { withPayload } from '#/core/state/actionHelpers';
import type { AppThunk } from '#/core/state/types';

export type NotificationHandler = (notification: NotificationRecord) => AppThunk<Promise<unknown>>;

/** A push message that was pressed, and what is to open it once the customer is logged in. */
type NotificationsState = {
  notificationAfterAuth: NotificationRecord | null;
  notificationHandlerAfterAuth: NotificationHandler | null;
};

declare module '#/core/state/types' {
  interface RootState {
    notifications: NotificationsState;
  }
}

const initialState: NotificationsState = { notificationAfterAuth: null, notificationHandlerAfterAuth: null };

export const setNotification = createAction('APP/SET_NOTIFICATION', (notification: NotificationRecord | null) =>
  withPayload({ notification }),
);

export const setNotificationHandlerAfterAuth = createAction(
  'APP/SET_NOTIFICATION_HANDLER_AFTER_AUTH',
  (notification: NotificationRecord | null, notificationHandler: NotificationHandler | null) =>
    withPayload({ notification, notificationHandler }),
);

export const notificationsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setNotification, (state, { payload }) => ({ ...state, notificationAfterAuth: payload.notification }))
    .addCase(setNotificationHandlerAfterAuth, (_state, { payload }) => ({
      notificationAfterAuth: payload.notification,
      notificationHandlerAfterAuth: payload.notificationHandler,
    })),
);

/*
 * Holds an opened push message and its handler until the customer has logged in. Both can be set
 * in one action, or the message alone can be replaced or cleared while the handler stays.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import type { AppThunk } from '#/core/state/types';

export type OpenedNotification = { data?: Readonly<Record<string, string>> };
/**
 * Returns a thunk, so calling the handler does nothing yet: its result has to be dispatched.
 */
export type NotificationHandler = (notification: OpenedNotification) => AppThunk<unknown>;

/** A push message that was opened before the customer had logged in, and what is to open it afterwards. */
export type NotificationsState = {
  notificationAfterAuth: OpenedNotification | null;
  /**
   * A function doesn't survive JSON, so this part of the state can't be stored and read back.
   */
  notificationHandlerAfterAuth: NotificationHandler | null;
};

declare module '#/core/state/types' {
  interface RootState {
    notifications: NotificationsState;
  }
}

const initialState: NotificationsState = { notificationAfterAuth: null, notificationHandlerAfterAuth: null };

export const setNotification = createAction('APP/SET_NOTIFICATION', withPayload<OpenedNotification | null>);

export const setNotificationHandlerAfterAuth = createAction(
  'APP/SET_NOTIFICATION_HANDLER_AFTER_AUTH',
  (notificationAfterAuth: OpenedNotification | null, notificationHandlerAfterAuth: NotificationHandler | null) =>
    withPayload({ notificationAfterAuth, notificationHandlerAfterAuth }),
);

/**
 * The second case returns its payload as the whole new state, so a field added to the state must
 * be added to that action too.
 */
export const notificationsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setNotification, (state, { payload }) => ({ ...state, notificationAfterAuth: payload }))
    .addCase(setNotificationHandlerAfterAuth, (_state, { payload }) => payload),
);

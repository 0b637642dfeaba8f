import type { NotificationRecord } from '#/core/push/PushHandler';
import type { AppThunk } from '#/core/state/types';
import { setNotification, setNotificationHandlerAfterAuth } from '../notificationsSlice';
import { getNotificationHandler } from './getNotificationHandler';
import { logPushFailure } from './logPushFailure';

/** Keeps a pressed push until the logged-in screens are there, which may be at once. */
export const registerNotificationHandler =
  (record: NotificationRecord): AppThunk =>
  (dispatch, getState) => {
    const handler = getNotificationHandler(record.messageCode);
    if (handler) dispatch(setNotificationHandlerAfterAuth(record, handler));
    // A handler that already waits must not be given another message's data.
    else if (!getState().notifications.notificationHandlerAfterAuth) dispatch(setNotification(record));
  };

/** Runs the waiting handler once. Never fails. */
export const openWaitingNotification = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { notificationAfterAuth: record, notificationHandlerAfterAuth: handler } = getState().notifications;
  if (!record || !handler) return;

  dispatch(setNotificationHandlerAfterAuth(null, null));
  try {
    await dispatch(handler(record));
  } catch (error) {
    logPushFailure(error);
  }
};

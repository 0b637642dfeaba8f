import { useEffect, useRef } from 'react';
import { afterIdleCheck } from '#/core/navigation/afterIdleCheck';
import type { NotificationRecord } from '#/core/push/PushHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { listenToPushes } from '#/screens/notifications/push/listenToPushes';
import { openWaitingNotification, registerNotificationHandler } from '#/screens/notifications/push/waitingNotification';
import { selectIsHomeDue, whenHomeIsMounted } from './whenHomeIsMounted';

/** A pressed push waits in the store as a link does, and opens when the logged-in screens are there. */
export function OpenedPushListener() {
  const dispatch = useTypedDispatch();
  const handler = useTypedSelector((state) => state.notifications.notificationHandlerAfterAuth);
  const record = useTypedSelector((state) => state.notifications.notificationAfterAuth);
  const isBound = useTypedSelector((state) => state.auth.customerId !== null);
  const isHomeDue = useTypedSelector(selectIsHomeDue);
  const waiting = useRef<NotificationRecord>(undefined);

  useEffect(
    () => listenToPushes(dispatch, (record) => afterIdleCheck(() => dispatch(registerNotificationHandler(record)))),
    [dispatch],
  );

  // A login that fails half-way ends in a logout, which empties the slice. The customer still means to open it.
  useEffect(() => {
    if (isHomeDue || !isBound) waiting.current = undefined;
    else if (record && handler) waiting.current = record;
    else if (waiting.current) dispatch(registerNotificationHandler(waiting.current));
  }, [record, handler, isBound, isHomeDue, dispatch]);

  useEffect(() => {
    if (handler && isHomeDue) return whenHomeIsMounted(() => dispatch(openWaitingNotification()));
  }, [handler, isHomeDue, dispatch]);

  return null;
}

import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { listenToPushes } from '#/screens/notifications/push/listenToPushes';
import { openWaitingNotification, registerNotificationHandler } from '#/screens/notifications/push/waitingNotification';
import { afterIdleCheck } from '../idle/afterIdleCheck';
import { selectIsHomeDue, whenHomeIsMounted } from './whenHomeIsMounted';

/** A pressed push waits in the store as a link does, and opens when the logged-in screens are there. */
export function OpenedPushListener() {
  const dispatch = useTypedDispatch();
  const handler = useTypedSelector((state) => state.notifications.notificationHandlerAfterAuth);
  const isHomeDue = useTypedSelector(selectIsHomeDue);

  useEffect(
    () => listenToPushes(dispatch, (record) => afterIdleCheck(() => dispatch(registerNotificationHandler(record)))),
    [dispatch],
  );

  useEffect(() => {
    if (handler && isHomeDue) return whenHomeIsMounted(() => dispatch(openWaitingNotification()));
  }, [handler, isHomeDue, dispatch]);

  return null;
}

import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { pushMessaging } from '#/platform/push/pushMessaging';
import { toNotificationRecord } from '#/screens/notifications/push/toNotificationRecord';
import { openWaitingNotification, registerNotificationHandler } from '#/screens/notifications/push/waitingNotification';
import { afterIdleCheck } from '../idle/afterIdleCheck';
import { selectIsHomeDue, whenHomeIsMounted } from './whenHomeIsMounted';

/** A pressed push waits in the store as a link does, and opens when the logged-in screens are there. */
export function OpenedPushListener() {
  const dispatch = useTypedDispatch();
  const handler = useTypedSelector((state) => state.notifications.notificationHandlerAfterAuth);
  const isHomeDue = useTypedSelector(selectIsHomeDue);

  useEffect(
    () =>
      pushMessaging.onOpened((payload) =>
        afterIdleCheck(() => dispatch(registerNotificationHandler(toNotificationRecord(payload)))),
      ),
    [dispatch],
  );

  useEffect(() => {
    if (handler && isHomeDue) return whenHomeIsMounted(() => dispatch(openWaitingNotification()));
  }, [handler, isHomeDue, dispatch]);

  return null;
}

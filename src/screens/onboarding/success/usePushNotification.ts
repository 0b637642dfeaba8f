import { useState } from 'react';
import { useTurnOnPushes } from '#/domain/notifications/useTurnOnPushes';

/** Whether the phone lets pushes through, and the handler of a button that asks for them. */
export function usePushNotification() {
  const { isLoading, isNotificationPermissionEnabled, turnOn } = useTurnOnPushes();
  const [activatePushNotificationLoading, setIsLoading] = useState(false);

  function onPressActivatePushNotification() {
    setIsLoading(true);
    void turnOn().finally(() => setIsLoading(false));
  }

  return {
    pushNotificationsAreEnabled: isLoading || isNotificationPermissionEnabled,
    onPressActivatePushNotification,
    activatePushNotificationLoading,
  };
}

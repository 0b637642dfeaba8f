import { useState } from 'react';
import { enablePushNotification } from '#/core/device/enablePushNotification';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  PushNotificationSettingsUpdate,
  updateCustomerPushNotificationsPreference,
} from '#/domain/customer/pushPreferences';
import { useNotificationPermission } from '#/domain/notifications/useNotificationPermission';

/** Whether the phone lets pushes through, and the handler of a button that asks for them. */
export function usePushNotification() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const permission = useNotificationPermission();
  const [activatePushNotificationLoading, setIsLoading] = useState(false);

  async function activate() {
    const { isEnabled } = await enablePushNotification(t);
    if (isEnabled)
      await dispatch(updateCustomerPushNotificationsPreference(PushNotificationSettingsUpdate.ENABLE_PUSH));
    permission.setIsNotificationPermissionEnabled(isEnabled);
  }

  function onPressActivatePushNotification() {
    setIsLoading(true);
    void activate().finally(() => setIsLoading(false));
  }

  return {
    pushNotificationsAreEnabled: permission.isLoading || permission.isNotificationPermissionEnabled,
    onPressActivatePushNotification,
    activatePushNotificationLoading,
  };
}

import { useState } from 'react';
import { useTypedDispatch } from '#/core/state/hooks';
import {
  PushNotificationSettingsUpdate,
  updateCustomerPushNotificationsPreference,
} from '#/domain/customer/pushPreferences';
import { useTurnOnPushes } from '#/domain/notifications/useTurnOnPushes';

export function usePushSwitch(isOnAtBank: boolean) {
  const dispatch = useTypedDispatch();
  const { isLoading, isNotificationPermissionEnabled, turnOn } = useTurnOnPushes();
  const [isSaving, setIsSaving] = useState(false);

  const isOn = isOnAtBank && isNotificationPermissionEnabled;

  function toggle() {
    if (isSaving) return;
    setIsSaving(true);
    const saving = isOn
      ? dispatch(updateCustomerPushNotificationsPreference(PushNotificationSettingsUpdate.DISABLE_PUSH))
      : turnOn();
    void saving.finally(() => setIsSaving(false));
  }

  return { isOn, isLoading, isSaving, toggle };
}

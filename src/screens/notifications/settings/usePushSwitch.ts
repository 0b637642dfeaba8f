import { useState } from 'react';
import { enablePushNotification } from '#/core/device/enablePushNotification';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  PushNotificationSettingsUpdate,
  updateCustomerPushNotificationsPreference,
} from '#/domain/customer/pushPreferences';
import { useNotificationPermission } from '#/domain/notifications/useNotificationPermission';

/** Pushes arrive when both the bank and the phone let them. */
export function usePushSwitch(isOnAtBank: boolean) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const permission = useNotificationPermission();
  const [isSaving, setIsSaving] = useState(false);

  const isOn = isOnAtBank && permission.isNotificationPermissionEnabled;

  async function save() {
    const { DISABLE_PUSH, ENABLE_PUSH } = PushNotificationSettingsUpdate;
    if (isOn) return dispatch(updateCustomerPushNotificationsPreference(DISABLE_PUSH));
    const { isEnabled } = await enablePushNotification(t);
    permission.setIsNotificationPermissionEnabled(isEnabled);
    if (isEnabled) await dispatch(updateCustomerPushNotificationsPreference(ENABLE_PUSH));
  }

  function toggle() {
    if (isSaving) return;
    setIsSaving(true);
    void save().finally(() => setIsSaving(false));
  }

  return { isOn, isLoading: permission.isLoading, isSaving, toggle };
}

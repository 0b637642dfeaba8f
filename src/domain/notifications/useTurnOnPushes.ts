import { useRef } from 'react';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { enablePushNotification } from '#/core/device/enablePushNotification';
import { isPushNotificationEnabled } from '#/core/device/permissions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  PushNotificationSettingsUpdate,
  updateCustomerPushNotificationsPreference,
} from '#/domain/customer/pushPreferences';
import { useNotificationPermission } from './useNotificationPermission';

/** Pushes arrive when both the phone and the bank let them, so `turnOn` asks the one and tells the other. */
export function useTurnOnPushes() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const permission = useNotificationPermission();
  const isInSettings = useRef(false);

  async function tellBankIfAllowed() {
    const isAllowed = await isPushNotificationEnabled();
    if (isAllowed)
      await dispatch(updateCustomerPushNotificationsPreference(PushNotificationSettingsUpdate.ENABLE_PUSH));
    permission.setIsNotificationPermissionEnabled(isAllowed);
    return isAllowed;
  }

  async function turnOn() {
    const { hasOpenedSettings } = await enablePushNotification(t);
    isInSettings.current = !(await tellBankIfAllowed()) && hasOpenedSettings;
  }

  useActiveAppStateEffect(() => {
    if (isInSettings.current) void tellBankIfAllowed();
    isInSettings.current = false;
  });

  return { ...permission, turnOn };
}

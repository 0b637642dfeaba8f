import { useState } from 'react';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { enablePushNotification } from '#/core/device/enablePushNotification';
import { isPushNotificationEnabled } from '#/core/device/permissions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  PushNotificationSettingsUpdate,
  updateCustomerPushNotificationsPreference,
} from '#/store/customer/pushPreferences';

/** Whether the phone lets pushes through, and the handler of a button that asks for them. */
export function usePushNotification() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [pushNotificationsAreEnabled, setAreEnabled] = useState(true);
  const [activatePushNotificationLoading, setIsLoading] = useState(false);

  const check = () => void isPushNotificationEnabled().then(setAreEnabled);
  useEffectOnce(check);
  useActiveAppStateEffect(check);

  async function activate() {
    const { isEnabled } = await enablePushNotification(t);
    if (isEnabled)
      await dispatch(updateCustomerPushNotificationsPreference(PushNotificationSettingsUpdate.ENABLE_PUSH));
    setAreEnabled(isEnabled);
  }

  function onPressActivatePushNotification() {
    setIsLoading(true);
    void activate().finally(() => setIsLoading(false));
  }

  return { pushNotificationsAreEnabled, onPressActivatePushNotification, activatePushNotificationLoading };
}

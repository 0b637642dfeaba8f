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

/** Pushes arrive when both the bank and the phone let them. */
export function usePushSwitch(isOnAtBank: boolean) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [isAllowed, setIsAllowed] = useState<boolean>();
  const [isSaving, setIsSaving] = useState(false);

  const check = () => void isPushNotificationEnabled().then(setIsAllowed);
  useEffectOnce(check);
  useActiveAppStateEffect(check);

  const isOn = isOnAtBank && isAllowed !== false;

  async function save() {
    const { DISABLE_PUSH, ENABLE_PUSH } = PushNotificationSettingsUpdate;
    if (isOn) return dispatch(updateCustomerPushNotificationsPreference(DISABLE_PUSH));
    const { isEnabled } = await enablePushNotification(t);
    setIsAllowed(isEnabled);
    if (isEnabled) await dispatch(updateCustomerPushNotificationsPreference(ENABLE_PUSH));
  }

  function toggle() {
    if (isSaving) return;
    setIsSaving(true);
    void save().finally(() => setIsSaving(false));
  }

  return { isOn, isSaving, toggle };
}

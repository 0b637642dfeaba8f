import { useState } from 'react';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { isPushNotificationEnabled } from '#/core/device/permissions';

/** Whether the phone lets notifications through, read again whenever the customer comes back to the app. */
export function useNotificationPermission() {
  const [isEnabled, setIsEnabled] = useState<boolean>();

  const check = () => void isPushNotificationEnabled().then(setIsEnabled);
  useEffectOnce(check);
  useActiveAppStateEffect(check);

  return {
    isNotificationPermissionEnabled: isEnabled ?? false,
    isLoading: isEnabled === undefined,
    /** For whoever has just asked for the permission. */
    setIsNotificationPermissionEnabled: setIsEnabled,
  };
}

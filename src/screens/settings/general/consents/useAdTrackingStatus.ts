/*
 * Tells a page whether ad tracking is allowed and offers one press handler to allow or change it.
 * The status is read once at the start, again when the app becomes active, and after each press.
 */
import { useState } from 'react';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { checkAndUpdateAdTracking } from '#/core/analytics/adTracking';
import { canRequestTracking, checkPermission, openSettingsOf } from '#/core/device/permissions';
import { useTypedDispatch } from '#/core/state/hooks';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';

async function readStatus() {
  const status = await checkPermission(AllowedPermission.AdTracking);
  return { canShowNativePopup: await canRequestTracking(), isEnabled: status === PermissionStatus.GRANTED };
}

export function useAdTrackingStatus() {
  const dispatch = useTypedDispatch();
  const [status, setStatus] = useState({ isEnabled: false, canShowNativePopup: false });

  // A failed reading is dropped, so the last known status stays on show.
  const check = () => readStatus().then(setStatus, () => {});
  useEffectOnce(check);
  // The customer may be back from the settings.
  useActiveAppStateEffect(check);

  // The system popup is used while it can still appear; afterwards only the phone's settings can
  // change the answer.
  async function onPressAllowOrEditTracking() {
    if (status.canShowNativePopup) await dispatch(checkAndUpdateAdTracking());
    else await openSettingsOf(AllowedPermission.AdTracking);
    await check();
  }

  return { ...status, onPressAllowOrEditTracking };
}

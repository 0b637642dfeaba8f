/*
 * Takes someone who already is a customer out of signup and into the device rebinding stack. The
 * hook runs the thunk and keeps a loading flag for as long as it takes.
 */
import { useState } from 'react';
import { checkIsLoginBlockedByMaintenanceOrForceUpgrade as shouldShowMaintenanceScreen } from '#/auth/login/checkIsLoginBlockedByMaintenanceOrForceUpgrade';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { SwitchRoutes } from '#/core/navigation/routes';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { resetRebinding } from '#/store/rebinding/rebindingSlice';

const startRebinding = (): AppThunk<Promise<void>> => async (dispatch) => {
  // Asked first, so that a blocked login leaves the rebinding state as it was and checkAuthRoutes
  // picks the route.
  if (await dispatch(shouldShowMaintenanceScreen())) return dispatch(checkAuthRoutes());
  dispatch(resetRebinding());
  dispatch(setCurrentSwitchRouteWithAnalytics(SwitchRoutes.DeviceRebindingStack));
};

export function useCanRebindDevice() {
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(false);

  function onPressAlreadyCustomer() {
    setIsLoading(true);
    // Cleared on failure too, or the flag would stay on after a rejected dispatch.
    void dispatch(startRebinding()).finally(() => setIsLoading(false));
  }

  return { onPressAlreadyCustomer, isLoading };
}

import { checkIsLoginBlockedByMaintenanceOrForceUpgrade as shouldShowMaintenanceScreen } from '#/auth/login/checkIsLoginBlockedByMaintenanceOrForceUpgrade';
import { resetRebinding } from '#/auth/rebinding/rebindingSlice';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { SwitchRoutes } from '#/core/navigation/routes';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import type { AppThunk } from '#/core/state/types';
import { useWelcomeEntry } from './useWelcomeEntry';

const startRebinding = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (await dispatch(shouldShowMaintenanceScreen())) return dispatch(checkAuthRoutes());
  dispatch(resetRebinding());
  dispatch(setCurrentSwitchRouteWithAnalytics(SwitchRoutes.DeviceRebindingStack));
};

export function useCanRebindDevice() {
  const { onPress, isLoading } = useWelcomeEntry(startRebinding);
  return { onPressAlreadyCustomer: onPress, isLoading };
}

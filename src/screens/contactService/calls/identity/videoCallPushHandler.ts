import { SwitchRoutes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import { isAppUseRestrictedSelector } from '#/domain/customer/selectors';
import { setStaffIdentifier } from '#/domain/service/videoCall/videoCallSlice';

export const videoCallPushHandler: PushHandler =
  ({ data }) =>
  (dispatch, getState) => {
    if (isAppUseRestrictedSelector(getState())) return;
    if (data?.staffIdentifier) dispatch(setStaffIdentifier(data.staffIdentifier));
    dispatch(setCurrentSwitchRouteWithAnalytics(SwitchRoutes.VideoCallStack));
  };

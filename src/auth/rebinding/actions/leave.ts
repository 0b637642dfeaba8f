import { DaonService } from '#/auth/authenticator/DaonService';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { resetRebinding } from '#/auth/rebinding/rebindingSlice';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { resetStateCreateNewCustomerFailed, setIsLoadingApi } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { breadcrumb } from './shared';

export const cancelRebinding = (): AppThunk<Promise<void>> => async (dispatch) => {
  breadcrumb('Cancel rebinding');
  await DaonService.deregisterAllAuthenticators();
  dispatch(resetStateCreateNewCustomerFailed());
  dispatch(checkAuthRoutes());
  dispatch(resetRebinding());
  dispatch(setIsLoadingApi(false));
};

export const retryRebindingFlow = (): AppThunk<Promise<void>> => async (dispatch) => {
  breadcrumb('Retry rebinding');
  await DaonService.deregisterAllAuthenticators();
  dispatch(resetStateCreateNewCustomerFailed());
  dispatch(resetRebinding(RebindingStep.STEP_1_HKID_INPUT));
};

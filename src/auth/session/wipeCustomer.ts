import { DaonService } from '#/auth/authenticator/DaonService';
import { setWebSessionCount } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { clearAsyncStorage } from '#/core/storage/storage';
import { setNickname } from '#/domain/customer/customerSlice';
import { restart } from '#/platform/restart/restart';
import { runFeatureHooks } from './featureHooks';
import { isLinkedToOther } from './isLinkedToOther';
import { logoutCustomer } from './logoutCustomer';
import { forgetMarketingIdentity } from './marketingIdentity';

/** Unbinds the phone and logs out. A step that fails stops none of the others, and is raised at the end. */
export const wipeCustomer =
  (runExtraReset = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOutdated = getState().auth.customerId !== null && (await dispatch(isLinkedToOther).catch(() => false));
    if (isOutdated) {
      await dispatch(logoutCustomer(runExtraReset));
      return restart();
    }

    const steps = [
      () => DaonService.deregisterAllAuthenticators(),
      () => dispatch(setWebSessionCount(null)),
      () => dispatch(setNickname(null)),
      clearAsyncStorage,
      () => dispatch(runFeatureHooks('onWipe')),
      forgetMarketingIdentity,
      () => dispatch(logoutCustomer(runExtraReset, true)),
    ];

    const failures: unknown[] = [];
    for (const step of steps) {
      try {
        await step();
      } catch (error) {
        failures.push(error);
      }
    }
    if (failures.length > 0) throw failures[0];
  };

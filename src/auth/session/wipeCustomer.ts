import { DaonService } from '#/auth/authenticator/DaonService';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import { setWebSessionCount } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { clearAsyncStorage, getItem, removeItem, setItem } from '#/core/storage/storage';
import { setNickname } from '#/domain/customer/customerSlice';
import { otherTabs } from '#/platform/otherTabs/otherTabs';
import { restart } from '#/platform/restart/restart';
import { runFeatureHooks } from './featureHooks';
import { isLinkedToOther } from './isLinkedToOther';
import { logoutCustomer } from './logoutCustomer';
import { forgetMarketingIdentity } from './marketingIdentity';

/** An order whose answer was lost stays known by its digest, or its customer could pay it twice after linking again. */
async function clearStorage() {
  const unsettled = await getItem('UNSETTLED_REQUESTS').catch(() => null);
  await clearAsyncStorage().finally(() => unsettled && setItem('UNSETTLED_REQUESTS', unsettled));
}

/** Unbinds the phone and logs out. A step that fails stops neither the others nor the caller, who may have to say why. */
export const wipeCustomer =
  (runExtraReset = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOutdated = getState().auth.customerId !== null && (await dispatch(isLinkedToOther).catch(() => false));
    if (isOutdated) {
      await dispatch(logoutCustomer(runExtraReset));
      return restart();
    }

    // Tabs with a login hear from the bank when it unlinks them, and why.
    const wasLoggedIn = hasCustomerSessionSelector(getState());
    const steps = [
      () => DaonService.deregisterAllAuthenticators(),
      () => dispatch(setWebSessionCount(null)),
      () => dispatch(setNickname(null)),
      () => dispatch(runFeatureHooks('onWipe')),
      forgetMarketingIdentity,
      // Not before: a phone that still names its customer, but has no keys, finishes the wipe at the next start.
      clearStorage,
      // A full phone clears nothing. It would still count as linked, and nobody could link it again.
      () => removeItem(AsyncStorageKeys.CUSTOMER_ID),
      () => removeItem(AsyncStorageKeys.NICKNAME),
      () => dispatch(logoutCustomer(runExtraReset, true)),
      () => wasLoggedIn || otherTabs.tellOfLogout(),
    ];

    for (const step of steps) {
      try {
        await step();
      } catch (error) {
        Logger.error(
          error,
          { debugMessage: 'A step of the wipe failed' },
          { squad: Squad.APS, journey: Journey.LOGOUT },
        );
      }
    }
  };

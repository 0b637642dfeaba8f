/*
 * Saves marketing consents or opt-out reasons while the customer's loading flag is up. Device
 * profiling comes first, then the save, then the push permission. If one of the first two rejects,
 * the rest is skipped and the caller gets the error.
 */
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import type { CustomerPreferencesInput } from '#/core/graphql/schema.generated';
import { updateSFMCPushNotificationPermission } from '#/core/push/updateSFMCPushNotificationPermission';
import type { AppThunk } from '#/core/state/types';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { setIsLoadingApi } from '#/domain/customer/customerSlice';
import { savePreferences } from '#/domain/customer/savePreferences';

export const updateCustomerMarketingPreferences =
  (
    preferences: Pick<CustomerPreferencesInput, 'marketingConsents' | 'marketingOptOutReasons'>,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setIsLoadingApi(true));
    try {
      await dispatch(performTmxProfiling());
      await repeatIfUnanswered(() => savePreferences({ preferences }));
      // Not awaited: loading ends without it, and its outcome doesn't reach the caller.
      void updateSFMCPushNotificationPermission({});
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

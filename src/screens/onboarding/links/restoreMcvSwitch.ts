import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem } from '#/core/storage/storage';
import { setIsMcvEnabledViaDeeplink } from '#/domain/onboarding/onboardingSlice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    IS_MCV_ENABLED_VIA_DEEPLINK: true;
  }
}

/** What a link has switched on holds for the phone, through restarts and logouts. */
export const restoreMcvSwitch = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setIsMcvEnabledViaDeeplink((await getItem(AsyncStorageKeys.IS_MCV_ENABLED_VIA_DEEPLINK)) === true));
};

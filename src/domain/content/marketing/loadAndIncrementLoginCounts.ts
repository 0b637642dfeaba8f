/*
 * Counts logins for one dashboard prompt in device storage and hands the count to the marketing
 * state. The thunk takes the flags from the state, the helper reads and rewrites the stored
 * number, and the action carries the result to the reducer.
 */
import type { CustomerFeatureFlag } from '#/core/flags/FeatureFlags';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import type { AppThunk, RootState } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { setLoginCounts } from './marketingSlice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    MGM_DASHBOARD_LOGIN_TIMES: true;
  }
}

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    mgm_dashboard_pill: true;
  }
}

/** The first count is 0. Nothing while the flag is off. */
async function guardedIncrement(
  flags: RootState['app']['customerFeatureFlags'],
  flag: CustomerFeatureFlag,
  key: AsyncStorageKeys,
) {
  if (!isCustomerFeatureFlagEnabled(flags)(flag)) return undefined;
  // With nothing stored this gives -1 + 1 = 0, and a stored 4 gives 5. With `||` a stored 0 would
  // pass for a missing one and the count would never leave 0.
  const count = ((await getItem<number>(key)) ?? -1) + 1;
  await setItem(key, count);
  return count;
}

export const loadAndIncrementLoginCounts = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const flags = getState().app.customerFeatureFlags;
  try {
    const key = AsyncStorageKeys.MGM_DASHBOARD_LOGIN_TIMES;
    // While the flag is off the count is undefined, which the reducer skips.
    dispatch(setLoginCounts({ mgmAnimatedPill: await guardedIncrement(flags, 'mgm_dashboard_pill', key) }));
  } catch {
    // A prompt that plays once more or less is no reason to trouble a login.
  }
};

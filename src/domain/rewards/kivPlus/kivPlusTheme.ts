import { setEnableKivPlusDarkMode } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, removeItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    /** The id of the customer who has the dark look on. */
    KIV_PLUS_DARK_MODE: true;
  }
}

/** Whoever shows the look follows the flag, the running style theme included. */
export const setKivPlusTheme =
  (enabled: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(setEnableKivPlusDarkMode(enabled));
    const { customerId } = getState().auth;
    if (enabled && customerId) await setItem(AsyncStorageKeys.KIV_PLUS_DARK_MODE, customerId);
    else await removeItem(AsyncStorageKeys.KIV_PLUS_DARK_MODE);
  };

export const hasChosenDarkLook = (): AppThunk<Promise<boolean>> => async (_, getState) => {
  const { customerId } = getState().auth;
  const chosenBy = await getItem<string>(AsyncStorageKeys.KIV_PLUS_DARK_MODE).catch(() => null);
  return Boolean(customerId) && chosenBy === customerId;
};

/*
 * Keeps display preferences for deposits both in the Redux state and in the device's storage.
 * Loading copies what is stored into the state, with fallbacks for the flags and the rates, and
 * the other thunks change a preference in both places. They differ in order: a hide flag is stored
 * before the state changes, the currency customization after.
 */
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { takeTurns } from '#/platform/storage/takeTurns';
import {
  type FcyCustomization,
  type SavedRate,
  setFcyCustomization,
  setHasHiddenAccountBalance,
  setHasHiddenBalance,
  setSavedRates,
} from './depositsSlice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    HAS_SET_HIDDEN_BALANCE: true;
    HAS_HIDDEN_ACCOUNT_BALANCE: true;
    SAVED_RATES: true;
    FCY_CUSTOMIZATION: true;
  }
}

const hideFlags = {
  hasHiddenBalance: { key: AsyncStorageKeys.HAS_SET_HIDDEN_BALANCE, set: setHasHiddenBalance },
  hasHiddenAccountBalance: { key: AsyncStorageKeys.HAS_HIDDEN_ACCOUNT_BALANCE, set: setHasHiddenAccountBalance },
};

const inTurn = takeTurns();

/** Presses take turns, so that a quick second one sees what the first has stored. */
export const toggleHideFlag =
  (flag: keyof typeof hideFlags): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn(async () => {
      // Read inside the turn, not at the press: after two quick presses from false, the first
      // stores true, and the second reads that true and stores false.
      const isHidden = !getState().deposits[flag];
      // Should storing fail, the dispatch is not reached and the state stays as it was.
      await setItem(hideFlags[flag].key, isHidden);
      dispatch(hideFlags[flag].set(isHidden));
    });

export const loadDepositPreferences = (): AppThunk<Promise<void>> => async (dispatch) => {
  // Only a stored `true` counts as hidden, so with nothing stored the flag becomes false.
  for (const { key, set } of Object.values(hideFlags)) dispatch(set((await getItem(key)) === true));
  dispatch(setSavedRates((await getItem<SavedRate[]>(AsyncStorageKeys.SAVED_RATES)) ?? []));
  dispatch(setFcyCustomization(await getItem<FcyCustomization>(AsyncStorageKeys.FCY_CUSTOMIZATION)));
};

export const storeFcyCustomization =
  (customization: FcyCustomization): AppThunk<Promise<void>> =>
  (dispatch) => {
    // The state changes at once, and the returned promise settles with the write.
    dispatch(setFcyCustomization(customization));
    return setItem(AsyncStorageKeys.FCY_CUSTOMIZATION, customization);
  };

import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { type SavedRate, setSavedRates } from '#/domain/accounts/depositsSlice';

export const isSamePair = (a: SavedRate, b: SavedRate) =>
  a.buyCurrency === b.buyCurrency && a.sellCurrency === b.sellCurrency;

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes take turns, so that each starts from what the one before has stored. A pair is kept once. */
export const changeSavedRates =
  (edit: (saved: SavedRate[]) => SavedRate[]): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const change = lastChange.then(async () => {
      const edited = edit(getState().deposits.savedRates ?? []);
      const savedRates = edited.filter((pair, index) => edited.findIndex((each) => isSamePair(each, pair)) === index);
      await setItem(AsyncStorageKeys.SAVED_RATES, savedRates);
      dispatch(setSavedRates(savedRates));
    });
    lastChange = Promise.allSettled([change]);
    return change;
  };

export const addSavedRate = (pair: SavedRate) => changeSavedRates((saved) => [...saved, pair]);

export const replaceSavedRate = (replaced: SavedRate, pair: SavedRate) =>
  changeSavedRates((saved) => saved.map((each) => (isSamePair(each, replaced) ? pair : each)));

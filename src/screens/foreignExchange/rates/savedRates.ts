import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { type SavedRate, setSavedRates } from '#/domain/accounts/depositsSlice';
import { takeTurns } from '#/platform/storage/takeTurns';

export const isSamePair = (a: SavedRate, b: SavedRate) =>
  a.buyCurrency === b.buyCurrency && a.sellCurrency === b.sellCurrency;

const inTurn = takeTurns();

/** A pair is kept once. Another tab may have changed the list since this one read it. */
export const changeSavedRates =
  (edit: (saved: SavedRate[]) => SavedRate[]): AppThunk<Promise<void>> =>
  (dispatch) =>
    inTurn(async () => {
      const edited = edit((await getItem<SavedRate[]>(AsyncStorageKeys.SAVED_RATES)) ?? []);
      const savedRates = edited.filter((pair, index) => edited.findIndex((each) => isSamePair(each, pair)) === index);
      await setItem(AsyncStorageKeys.SAVED_RATES, savedRates);
      dispatch(setSavedRates(savedRates));
    });

export const addSavedRate = (pair: SavedRate) => changeSavedRates((saved) => [...saved, pair]);

export const replaceSavedRate = (replaced: SavedRate, pair: SavedRate) =>
  changeSavedRates((saved) => saved.map((each) => (isSamePair(each, replaced) ? pair : each)));

/*
 * Keeps a short list of viewed stocks in both the Redux state and device storage. Loading, adding
 * and clearing are thunks that share one queue, so each looks at the state only when its turn
 * comes.
 */
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, removeItem, setItem } from '#/core/storage/storage';
import { takeTurns } from '#/platform/storage/takeTurns';
import { type RecentlyViewedStock, setRecentStocks } from './recentStocksSlice';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    INVESTMENTS_RECENT_VIEWED_STOCKS: true;
  }
}

const MAX_RECENT_STOCKS = 10;
const KEY = AsyncStorageKeys.INVESTMENTS_RECENT_VIEWED_STOCKS;

const readStored = async (): Promise<readonly RecentlyViewedStock[]> => {
  // A failed read counts as an empty list, as does a stored value that is not an array.
  const stored = await getItem<RecentlyViewedStock[]>(KEY).catch(() => null);
  return Array.isArray(stored) ? stored : [];
};

const takeTurn = takeTurns();

/** Every row of every list can change the list, so the changes wait for each other. */
function inTurn(change: () => Promise<void>): Promise<void> {
  const turn = takeTurn(change);
  // The warning hangs on a side branch; the returned turn still rejects, so callers have to catch
  // it too.
  turn.catch((error) =>
    Logger.warn(
      'Could not store the recently viewed stocks',
      { error },
      { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_TRADING },
    ),
  );
  return turn;
}

export const loadRecentlyViewedStocks = (): AppThunk<Promise<void>> => (dispatch, getState) =>
  inTurn(async () => {
    if (!getState().recentStocks.stocks) dispatch(setRecentStocks(await readStored()));
  });

/** Puts a stock in front, in place of an older entry of its own. */
export const addToRecentlyViewedStocks =
  (stock: RecentlyViewedStock): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    inTurn(async () => {
      // Before the first load the state is null. Without this read, the write below would replace
      // the stored entries with just the new one.
      const before = getState().recentStocks.stocks ?? (await readStored());
      // With ten entries, a new stock pushes out the last one, while a stock already in fourth
      // place moves to the front and the count stays ten.
      const stocks = [stock, ...before.filter(({ ric }) => ric !== stock.ric)].slice(0, MAX_RECENT_STOCKS);
      dispatch(setRecentStocks(stocks));
      await setItem(KEY, stocks);
    });

export const clearRecentlyViewedStocks = (): AppThunk<Promise<void>> => (dispatch) =>
  inTurn(async () => {
    dispatch(setRecentStocks([]));
    await removeItem(KEY);
  });

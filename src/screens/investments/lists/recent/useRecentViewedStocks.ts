import { useEffect } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { addToRecentlyViewedStocks, clearRecentlyViewedStocks, loadRecentlyViewedStocks } from './recentStocks';
import type { RecentlyViewedStock } from './recentStocksSlice';

const NONE: readonly RecentlyViewedStock[] = [];

/** The same list for everyone who asks. A row that only adds to it takes the action, and is not drawn again. */
export function useRecentViewedStocks() {
  const dispatch = useTypedDispatch();
  const recentViewStocks = useTypedSelector((state) => state.recentStocks.stocks) ?? NONE;

  useEffect(() => {
    dispatch(loadRecentlyViewedStocks()).catch(() => undefined);
  }, [dispatch]);

  return {
    recentViewStocks,
    addToRecentlyViewedStocks: (stock: RecentlyViewedStock) => dispatch(addToRecentlyViewedStocks(stock)),
    clearRecentlyViewedStocks: () => void dispatch(clearRecentlyViewedStocks()).catch(() => undefined),
  };
}

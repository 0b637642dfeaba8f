/*
 * Holds the recently viewed stocks in the Redux state, where one action replaces the whole list.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

export type RecentlyViewedStock = { ticker: string; ric: string; stockNameEn: string; stockNameZhHk: string };

/** Null until the stored list has been read. */
type RecentStocksState = { stocks: readonly RecentlyViewedStock[] | null };

declare module '#/core/state/types' {
  interface RootState {
    recentStocks: RecentStocksState;
  }
}

export const setRecentStocks = createAction('RECENT_STOCKS/SET_STOCKS', withPayload<readonly RecentlyViewedStock[]>);

/**
 * Null differs from an empty array: after a clear the list is empty, so the load thunk does not
 * read storage again.
 */
const initialState: RecentStocksState = { stocks: null };

export const recentStocksReducer = createReducer(initialState, (builder) =>
  builder.addCase(setRecentStocks, (_, { payload }) => ({ stocks: payload })),
);

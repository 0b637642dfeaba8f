/*
 * Holds in the store whether fund trading is open and which order sides are blocked, and refreshes
 * both from the bank. The thunk runs the query, stores the service status if one came, then builds
 * a fresh blockage map and stores that. The two halves treat missing data differently: an absent
 * status keeps the stored one, while an absent list clears the blockages.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { apolloClient } from '#/core/graphql/apolloClient';
import { MutualFundOrderSide } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import type { AppThunk } from '#/core/state/types';
import { MutualFundTradingStatusDocument, type MutualFundTradingStatusQuery } from './tradingStatus.generated';

type TradingStatus = MutualFundTradingStatusQuery['mutualFundTradingStatus'];
type Blockage = TradingStatus['orderBlockages']['blockageList'][number];

type MutualFundServiceStatus = Pick<TradingStatus['serviceStatus'], 'tradingAllowed' | 'bcpTriggered'>;

type OrderBlockageMap = Readonly<
  Record<MutualFundOrderSide, { orderSide: MutualFundOrderSide; reasonCodes: readonly Blockage['reasonCode'][] } | null>
>;

type MutualFundsState = {
  serviceStatus: MutualFundServiceStatus;
  /** Null for a side that is not blocked. */
  orderBlockages: OrderBlockageMap;
};

/**
 * Merges the slice's key into the shared RootState, which is what lets the thunk read
 * getState().mutualFunds with its type.
 */
declare module '#/core/state/types' {
  interface RootState {
    mutualFunds: MutualFundsState;
  }
}

/**
 * Until the first answer arrives, trading counts as allowed and neither side as blocked.
 */
export const mutualFundInitialState: MutualFundsState = {
  serviceStatus: { tradingAllowed: true, bcpTriggered: false },
  orderBlockages: { [MutualFundOrderSide.Buy]: null, [MutualFundOrderSide.Sell]: null },
};

export const setMutualFundTradingServiceStatus = createAction(
  'MUTUAL_FUND/TRADING_SERVICE_STATUS',
  (serviceStatus?: MutualFundServiceStatus | null) => withPayload({ serviceStatus }),
);

export const setMutualFundOrderBlockages = createAction(
  'MUTUAL_FUND/ORDER_BLOCKAGES',
  (orderBlockages: OrderBlockageMap) => withPayload({ orderBlockages }),
);

export const mutualFundReducer = createReducer(mutualFundInitialState, (builder) =>
  builder
    .addCase(setMutualFundTradingServiceStatus, (state, { payload }) => ({
      ...state,
      serviceStatus: payload.serviceStatus ?? state.serviceStatus,
    }))
    .addCase(setMutualFundOrderBlockages, (state, { payload }) => ({ ...state, ...payload })),
);

/**
 * Blockages run by reason and the map runs by side, so one blockage may add to both entries.
 * MAINTENANCE for BUY and SELL followed by ACCOUNT_UNDER_REVIEW for BUY gives BUY two reasons and
 * SELL one. Repeated reasons are kept.
 */
export function reduceOrderBlockageMap(start: OrderBlockageMap, blockages: readonly Blockage[]): OrderBlockageMap {
  const map = { ...start };
  for (const { orderSides, reasonCode } of blockages) {
    for (const orderSide of orderSides) {
      // Builds a new entry and array instead of pushing, because the copy above is shallow and
      // still shares its entries with start.
      map[orderSide] = { orderSide, reasonCodes: [...(map[orderSide]?.reasonCodes ?? []), reasonCode] };
    }
  }
  return map;
}

/** Rejects when the bank cannot be asked, and then changes nothing. */
export const getMutualFundTradingStatus = (): AppThunk<Promise<MutualFundsState>> => async (dispatch, getState) => {
  // Skips reading the cache, so each refresh asks the bank again.
  const { data } = await apolloClient.query({ query: MutualFundTradingStatusDocument, fetchPolicy: 'network-only' });
  const status: Partial<TradingStatus> | undefined = data?.mutualFundTradingStatus;
  if (status?.serviceStatus) dispatch(setMutualFundTradingServiceStatus(status.serviceStatus));

  const blockages = status?.orderBlockages?.blockageList ?? [];
  // Starts from the initial map and not from the stored one; otherwise reasons would pile up with
  // each refresh and lifted blockages would stay.
  const orderBlockages = reduceOrderBlockageMap(mutualFundInitialState.orderBlockages, blockages);
  dispatch(setMutualFundOrderBlockages(orderBlockages));
  return { serviceStatus: status?.serviceStatus ?? getState().mutualFunds.serviceStatus, orderBlockages };
};

/*
 * Keeps the banks whose accounts can be linked, and whether a request about them is running. Each
 * action carries a piece of the state under its own field name, so the reducer only has to spread
 * it.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

/** Another bank whose accounts the customer can link. */
export type ConsumerBank = {
  /** The short code by which the bank names itself in its links. */
  code: string;
  bankCode: string;
  bankId: string;
  bankName: string;
  bankNameTC: string;
  bankNameSC: string;
  hotTerms: string[];
  supportedCurrencies: string[];
};

export type IadsState = { isLoadingApi: boolean; banks: ConsumerBank[] };

declare module '#/core/state/types' {
  interface RootState {
    iads: IadsState;
  }
}

const initialState: IadsState = { isLoadingApi: false, banks: [] };

/**
 * The customer slice exports a setter of the same name for a flag of its own, so mind which one is
 * imported.
 */
export const setIsLoadingApi = createAction('IADS/IS_LOADING_API', (isLoadingApi: boolean) =>
  withPayload({ isLoadingApi }),
);
/**
 * Replaces the whole list, so an empty array clears it.
 */
export const setConsumerBanks = createAction('IADS/SET_CONSUMER_BANKS', (banks: ConsumerBank[]) =>
  withPayload({ banks }),
);

export const iadsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setIsLoadingApi, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setConsumerBanks, (state, { payload }) => ({ ...state, ...payload })),
);

import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

type TransferData = {
  currency: string;
  transactionId: string | null;
  amount?: number;
  fromAccount?: { id: string };
  toAccount?: { id: string };
};

/** The last repayment that was submitted. */
type TransferState = { isConfirming: boolean; data: TransferData };

declare module '#/core/state/types' {
  interface RootState {
    transfer: TransferState;
  }
}

export const transferInitialState: TransferState = {
  isConfirming: false,
  data: { currency: 'HKD', transactionId: null },
};

export const setIsConfirming = createAction('TRANSFER/SET_IS_CONFIRMING', (isConfirming: boolean) =>
  withPayload({ isConfirming }),
);
export const resetFlow = createAction('TRANSFER/RESET_FLOW');

const setAnyData = createAction<{ key: keyof TransferData; value: unknown }>('TRANSFER/SET_DATA');
export const setData = <Key extends keyof TransferData>(key: Key, value: TransferData[Key]) =>
  setAnyData({ key, value });

export const transferReducer = createReducer(transferInitialState, (builder) =>
  builder
    .addCase(setIsConfirming, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setAnyData, (state, { payload }) => ({ ...state, data: { ...state.data, [payload.key]: payload.value } }))
    .addCase(resetFlow, () => transferInitialState),
);

import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { RemitQuoteFragment, RemitRecipientFragment } from './remit.generated';

export type RemitQuote = RemitQuoteFragment;
export type RemitRecipient = RemitRecipientFragment;

type RemitState = {
  isLoading: boolean;
  isConfirming: boolean;
  refreshRules: boolean;
  selectedRecipient?: RemitRecipient;
  lastQuote?: RemitQuote;
  /** Of what was just made: a remittance or an instruction. */
  transactionId?: string;
};

declare module '#/core/state/types' {
  interface RootState {
    remit: RemitState;
  }
}

const initialState: RemitState = { isLoading: false, isConfirming: false, refreshRules: false };

const setAnyData = createAction<{ key: string; value: unknown }>('REMIT/SET_DATA');

export const setData = <Key extends keyof RemitState>(key: Key, value: RemitState[Key]) => setAnyData({ key, value });

export const remitReducer: Reducer<RemitState> = (state = initialState, action) =>
  setAnyData.match(action) ? { ...state, [action.payload.key]: action.payload.value } : state;

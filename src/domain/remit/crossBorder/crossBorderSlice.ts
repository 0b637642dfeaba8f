import { createAction } from '@reduxjs/toolkit';
import { CrossBorderPaymentCurrency } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';
import { defineFlowSlice } from '#/core/state/flow/defineFlowSlice';
import type { FlowState } from '#/core/state/flow/flowState';
import type { RootState } from '#/core/state/types';
import { INITIAL_PAYEE } from '#/domain/payments/payees/model/initialPayee';
import type { Payee } from '#/domain/payments/payees/model/Payee';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';
import type { PaymentStatus } from '#/domain/payments/transfers/paymentsSlice';
import { type CrossBorderSteps, crossBorderNavigationFlow } from './CrossBorderSteps';

export type CrossBorderType = 'BANK' | 'PHONE' | 'ALIPAY';

export type CrossBorderData = Pick<PaymentData, 'dateToTransfer' | 'frequency' | 'recurringEndCondition'> & {
  proxyLookupId: string;
  amount?: number;
  currency: CrossBorderPaymentCurrency;
  description: string;
  payee: Payee;
  isRegisteredPayee?: boolean;
  crossBorderType: CrossBorderType;
  isSuspicious: boolean;
  isRealTime: boolean;
  refreshRules: boolean;
  fpsCustomerName?: string;
  searchInput?: string;
  transactionId?: string;
};

export type CrossBorderSyncData = readonly {
  [Key in keyof CrossBorderData]-?: { key: Key; value: CrossBorderData[Key] };
}[keyof CrossBorderData][];

type CrossBorderState = FlowState<CrossBorderSteps> & {
  isLoading: boolean;
  isConfirming: boolean;
  data: CrossBorderData;
  status: PaymentStatus | null;
  errorCode: string | null;
};

declare module '#/core/state/types' {
  interface RootState {
    crossBorder: CrossBorderState;
  }
}

export const initialData: CrossBorderData = {
  proxyLookupId: '',
  currency: CrossBorderPaymentCurrency.Cny,
  description: '',
  payee: INITIAL_PAYEE,
  isRegisteredPayee: false,
  crossBorderType: 'BANK',
  isSuspicious: false,
  isRealTime: true,
  refreshRules: false,
};

const initialState: CrossBorderState = {
  stepHistory: [],
  isLoading: false,
  isConfirming: false,
  data: initialData,
  status: null,
  errorCode: null,
};

export const selectCrossBorder = (state: RootState): CrossBorderState => state.crossBorder;

export const setStatus = createAction('CROSS_BORDER/SET_STATUS', (status: PaymentStatus) => withPayload({ status }));
export const resetStatus = createAction('CROSS_BORDER_RESET_STATUS');
export const setErrorCode = createAction('CROSS_BORDER/SET_ERROR_CODE', (errorCode: string) =>
  withPayload({ errorCode }),
);
/** The bank has not decided in time. That is no failure. */
export const setTimeoutError = createAction('CROSS_BORDER/SET_TIMEOUT_ERROR');

export const {
  reducer: crossBorderReducer,
  setStep,
  jumpToStep,
  popStepHistory,
  setData,
  setIsLoading,
  setIsConfirming,
  resetFlow,
  moveToNextStep,
  goBack,
} = defineFlowSlice({
  prefix: 'CROSS_BORDER',
  initialState,
  stepOrder: crossBorderNavigationFlow,
  select: selectCrossBorder,
  ownReducer(state, action): CrossBorderState {
    if (setStatus.match(action) || setErrorCode.match(action)) return { ...state, ...action.payload };
    if (resetStatus.match(action)) return { ...state, status: null, errorCode: null };
    return setTimeoutError.match(action) ? { ...state, status: 'LOADING' } : state;
  },
});

import { createAction, createReducer } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';

type TransactionReviewState = { isLoadingApi: boolean; isCallNowPopupVisible: boolean };

declare module '#/core/state/types' {
  interface RootState {
    transactionReview: TransactionReviewState;
  }
}

const initialState: TransactionReviewState = { isLoadingApi: false, isCallNowPopupVisible: false };

export const setIsLoadingApi = createAction('TRANSACTION_REVIEW/IS_LOADING_API', (isLoadingApi: boolean) =>
  withPayload({ isLoadingApi }),
);

export const setIsCallNowPopupVisible = createAction(
  'TRANSACTION_REVIEW/IS_CALL_NOW_POPUP_VISIBLE',
  (isCallNowPopupVisible: boolean) => withPayload({ isCallNowPopupVisible }),
);

export const transactionReviewReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setIsLoadingApi, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(setIsCallNowPopupVisible, (state, { payload }) => ({ ...state, ...payload })),
);

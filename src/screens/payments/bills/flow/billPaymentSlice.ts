import { createAction } from '@reduxjs/toolkit';
import type { PaymentFrequency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { withPayload } from '#/core/state/actionHelpers';
import { defineFlowSlice } from '#/core/state/flow/defineFlowSlice';
import type { FlowState } from '#/core/state/flow/flowState';
import type { AppThunk, RootState } from '#/core/state/types';
import type { BillMerchantFragment, BillTypeFragment } from '#/domain/bills/billRecords.generated';
import { getOnlyBillType } from '#/domain/bills/merchants/merchantTerms';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import type { RecurringEndCondition } from '#/domain/payments/transfers/RecurringEndOptions';
import { BillPaymentSteps, billPaymentNavigationFlow } from './billPaymentFlow';

export type BillPaymentData = {
  searchInput: string;
  amount?: number;
  currency: 'HKD';
  fromAccount?: SourceAccount;
  merchant?: BillMerchantFragment;
  bill?: BillTypeFragment;
  toBillNumber: string;
  shouldIncludeCreditAccount: boolean;
  /** A Hong Kong day; today when absent. */
  dateToTransfer?: string;
  frequency?: PaymentFrequency;
  recurringEndCondition?: RecurringEndCondition;
  /** Of the rule, when the payment is scheduled or recurs. */
  transactionId?: string;
};

type DataKey = keyof BillPaymentData;

export type BillSyncData = readonly { [Key in DataKey]-?: { key: Key; value: BillPaymentData[Key] } }[DataKey][];

type BillPaymentState = FlowState<BillPaymentSteps> & {
  isConfirming: boolean;
  isLoading?: boolean;
  data: BillPaymentData;
};

declare module '#/core/state/types' {
  interface RootState {
    billPayment: BillPaymentState;
  }
}

export const billPaymentInitialState: BillPaymentState = {
  stepHistory: [],
  isConfirming: false,
  data: { searchInput: '', currency: 'HKD', toBillNumber: '', shouldIncludeCreditAccount: false },
};

/** Whatever was typed or planned for another merchant's bill is gone; the account stays. */
export const chooseMerchant = createAction('BILL_PAYMENT/CHOOSE_MERCHANT', (merchant: BillMerchantFragment) =>
  withPayload({ merchant }),
);

export const setPreselectedFromAccount = createAction(
  'BILL_PAYMENT/SET_PRESELECTED_FROM_ACCOUNT',
  (preselectedFromAccount: SourceAccount) => withPayload({ preselectedFromAccount }),
);

export const selectBillPayment = (state: RootState) => state.billPayment;

const flow = defineFlowSlice({
  prefix: 'BILL_PAYMENT',
  initialState: billPaymentInitialState,
  stepOrder: billPaymentNavigationFlow,
  select: selectBillPayment,
  ownReducer(state, action) {
    if (chooseMerchant.match(action)) {
      const { merchant } = action.payload;
      const { searchInput, fromAccount, shouldIncludeCreditAccount } = state.data;
      if (merchant.merchantNo === state.data.merchant?.merchantNo) return state;
      const kept = { searchInput, fromAccount, shouldIncludeCreditAccount };
      return {
        ...state,
        data: { ...billPaymentInitialState.data, ...kept, merchant, bill: getOnlyBillType(merchant) },
      };
    }
    if (!setPreselectedFromAccount.match(action)) return state;
    return { ...state, data: { ...state.data, fromAccount: action.payload.preselectedFromAccount } };
  },
});

export const { reducer: billPaymentReducer, jumpToStep, setData, setIsConfirming, resetFlow, moveToNextStep } = flow;

/** From the success step it leaves the flow: behind that stands the filled form. */
export const goBack = (): AppThunk => (dispatch, getState) =>
  getState().billPayment.currentStep === BillPaymentSteps.SUCCESS
    ? NavigationService.goBack()
    : dispatch(flow.goBack());

import { createAction } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import { defineFlowSlice } from '#/core/state/flow/defineFlowSlice';
import type { FlowState } from '#/core/state/flow/flowState';
import type { RootState } from '#/core/state/types';

export const PaymentFeatureLockSteps = {
  PAYEE_REGISTRATION_LOCK_ONE: 'PAYEE_REGISTRATION_LOCK_ONE',
  PAYEE_REGISTRATION_LOCK_TWO: 'PAYEE_REGISTRATION_LOCK_TWO',
  TRANSFER_LIMIT_ADJUST_LOCK_ONE: 'TRANSFER_LIMIT_ADJUST_LOCK_ONE',
  TRANSFER_LIMIT_ADJUST_LOCK_TWO: 'TRANSFER_LIMIT_ADJUST_LOCK_TWO',
  MONEY_SAFE_CHECKBOX_ONE: 'MONEY_SAFE_CHECKBOX_ONE',
  MONEY_SAFE_CHECKBOX_TWO: 'MONEY_SAFE_CHECKBOX_TWO',
  MONEY_SAFE_CHECKBOX_THREE: 'MONEY_SAFE_CHECKBOX_THREE',
  MONEY_SAFE_LOCK_FUNDS: 'MONEY_SAFE_LOCK_FUNDS',
} as const;
export type PaymentFeatureLockSteps = keyof typeof PaymentFeatureLockSteps;

export const zuzuvOvuvCheckboxSteps = [
  PaymentFeatureLockSteps.MONEY_SAFE_CHECKBOX_ONE,
  PaymentFeatureLockSteps.MONEY_SAFE_CHECKBOX_TWO,
  PaymentFeatureLockSteps.MONEY_SAFE_CHECKBOX_THREE,
] as const;

type Ticks = Partial<Record<PaymentFeatureLockSteps, boolean>>;

type PaymentFeatureLockState = FlowState<PaymentFeatureLockSteps> & {
  isLoading: boolean;
  isConfirming: boolean;
  isZuzuvOvuvLegalViewed: boolean;
  isZuzuvOvuvLegalConfirmed: boolean;
  zuzuvOvuvConfirmCheckboxes?: Ticks;
};

declare module '#/core/state/types' {
  interface RootState {
    paymentFeatureLock: PaymentFeatureLockState;
  }
}

const initialState: PaymentFeatureLockState = {
  stepHistory: [],
  isLoading: false,
  isConfirming: false,
  isZuzuvOvuvLegalViewed: false,
  isZuzuvOvuvLegalConfirmed: false,
};

const prefix = 'PAYMENT_FEATURE_LOCK';

export const setIsZuzuvOvuvLegalViewed = createAction(`${prefix}/SET_IS_MONEY_SAFE_LEGAL_VIEWED`, (isViewed: boolean) =>
  withPayload({ isViewed }),
);
export const setIsZuzuvOvuvLegalConfirmed = createAction(
  `${prefix}/SET_IS_MONEY_SAFE_LEGAL_CONFIRMED`,
  (isConfirmed: boolean) => withPayload({ isConfirmed }),
);
export const setZuzuvOvuvConfirmCheckboxes = createAction(
  `${prefix}/SET_MONEY_SAFE_CONFIRM_CHECKBOXES`,
  (checkboxes: Ticks) => withPayload({ checkboxes }),
);

export const selectPaymentFeatureLock = (state: RootState): PaymentFeatureLockState => state.paymentFeatureLock;

export const {
  reducer: paymentFeatureLockReducer,
  setStep,
  jumpToStep,
  popStepHistory,
  resetFlow,
  setIsLoading,
  setIsConfirming,
  goBack,
} = defineFlowSlice({
  prefix,
  initialState,
  stepOrder: {},
  select: selectPaymentFeatureLock,
  ownReducer(state, action) {
    if (setIsZuzuvOvuvLegalViewed.match(action)) return { ...state, isZuzuvOvuvLegalViewed: action.payload.isViewed };
    if (setIsZuzuvOvuvLegalConfirmed.match(action)) {
      return { ...state, isZuzuvOvuvLegalConfirmed: action.payload.isConfirmed };
    }
    if (setZuzuvOvuvConfirmCheckboxes.match(action)) {
      return { ...state, zuzuvOvuvConfirmCheckboxes: action.payload.checkboxes };
    }
    return state;
  },
});

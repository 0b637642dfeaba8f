import type { Day } from '#/components/dates/hongKongTime';
import { PaymentCurrency, type PaymentFrequency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { defineFlowSlice } from '#/core/state/flow/defineFlowSlice';
import type { AppThunk, RootState } from '#/core/state/types';
import { INITIAL_BANK_ACCOUNT } from '#/domain/payments/payees/model/initialPayee';
import type { BankAccount } from '#/domain/payments/payees/model/Payee';
import type { RecurringEndCondition } from '#/domain/payments/transfers/RecurringEndOptions';
import { PullFundsSteps, pullFundsNavigationFlow } from './pullFundsFlow';

export type PullFundsData = {
  amount: number;
  identifier: { account: BankAccount };
  currency: PaymentCurrency;
  /** The main account while it is null. */
  toAccount: { id: string } | null;
  proxyNumber: string;
  dateToTransfer?: Day;
  frequency?: PaymentFrequency;
  recurringEndCondition?: RecurringEndCondition;
};

export type PullFundsSyncData = readonly {
  [Key in keyof PullFundsData]-?: { key: Key; value: PullFundsData[Key] };
}[keyof PullFundsData][];

type PullFundsState = { currentStep: PullFundsSteps; stepHistory: PullFundsSteps[]; data: PullFundsData };

declare module '#/core/state/types' {
  interface RootState {
    pullFunds: PullFundsState;
  }
}

export const pullFundsInitialState: PullFundsState = {
  currentStep: PullFundsSteps.LINK_BANK_DISCLAIMER,
  stepHistory: [],
  data: {
    amount: 0,
    identifier: { account: INITIAL_BANK_ACCOUNT },
    currency: PaymentCurrency.Hkd,
    toAccount: null,
    proxyNumber: '',
  },
};

export const selectPullFunds = (state: RootState): PullFundsState => state.pullFunds;

export const {
  reducer: pullFundsReducer,
  setStep,
  jumpToStep,
  popStepHistory,
  setData,
  resetFlow,
  moveToNextStep,
  goBack: stepBack,
} = defineFlowSlice({
  prefix: 'PULL_FUNDS',
  initialState: pullFundsInitialState,
  stepOrder: pullFundsNavigationFlow,
  select: selectPullFunds,
});

/** A result is never shown again, and back from one never reopens the form that was sent. */
export const goBack = (): AppThunk => (dispatch, getState) => {
  const { currentStep, stepHistory } = selectPullFunds(getState());
  const hasEnded = currentStep === PullFundsSteps.SUCCESS || currentStep === PullFundsSteps.FPS_COMPLETE;
  if (hasEnded || stepHistory.at(-1) === PullFundsSteps.SUCCESS) return NavigationService.goBack();
  dispatch(stepBack());
};

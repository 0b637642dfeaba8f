import { createAction, type Reducer, type UnknownAction } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import { type FlowState, withoutLastStep, withStep } from '#/core/state/flow/flowState';
import type { AppThunk, RootState } from '#/core/state/types';
import {
  type ApproveRequestData,
  ApproveRequestSteps,
  initialApproveRequestData,
} from '../requests/approveRequestFlow';
import {
  initialRequestPaymentData,
  type RequestPaymentData,
  RequestPaymentSteps,
} from '../requests/requestPaymentFlow';
import { getUnionAccountBalance } from './account/sourceAccounts';
import { BLANK_PAYMENT, initialData, type PaymentData, type SourceAccount } from './PaymentData';
import type { PaymentSteps } from './PaymentSteps';

export const PaymentsFlowTypes = {
  PAYMENT: 'payment',
  APPROVE_REQUEST: 'approveRequest',
  REQUEST_PAYMENT: 'requestPayment',
} as const;
export type PaymentsFlowTypes = (typeof PaymentsFlowTypes)[keyof typeof PaymentsFlowTypes];

export const PaymentStatus = { Success: 'SUCCESS', Fail: 'FAIL', Loading: 'LOADING' } as const;
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus];

type PaymentsState = {
  payment: FlowState<PaymentSteps> & { data: PaymentData };
  approveRequest: FlowState<ApproveRequestSteps> & { data: ApproveRequestData };
  requestPayment: FlowState<RequestPaymentSteps> & { data: RequestPaymentData };
  /** The flow whose screen is open. Steps and data change in this one only. */
  activeFlow: PaymentsFlowTypes | null;
  /** The others, whose screens lie beneath. They keep what they have. */
  flowsBeneath: readonly PaymentsFlowTypes[];
  isLoading: boolean;
  /** The confirmation sheet is open. */
  isConfirming: boolean;
  errorCode: string | null;
  status: PaymentStatus | null;
};

declare module '#/core/state/types' {
  interface RootState {
    payments: PaymentsState;
  }
}

export const initialPaymentsState: PaymentsState = {
  payment: { stepHistory: [], data: initialData },
  approveRequest: {
    currentStep: ApproveRequestSteps.CHOOSE_PAYMENT_ACCOUNT,
    stepHistory: [],
    data: initialApproveRequestData,
  },
  requestPayment: {
    currentStep: RequestPaymentSteps.CHOOSE_REQUESTEE,
    stepHistory: [],
    data: initialRequestPaymentData,
  },
  activeFlow: null,
  flowsBeneath: [],
  isLoading: false,
  isConfirming: false,
  errorCode: null,
  status: null,
};

type Step = PaymentSteps | ApproveRequestSteps | RequestPaymentSteps;
type Data = PaymentData & ApproveRequestData & RequestPaymentData;

/** What a flow's screen stores, pair by pair, when it opens. */
export type SyncData<Of = PaymentData> = readonly { [Key in keyof Of]-?: { key: Key; value: Of[Key] } }[keyof Of][];

/** Nothing uses it yet. */
export const setActiveFlow = createAction<PaymentsFlowTypes | null>('PAYMENTS/SET_ACTIVE_FLOW');
/** Starts the flow afresh, as the active one. */
export const openFlow = createAction<PaymentsFlowTypes>('PAYMENTS/OPEN_FLOW');
/** Empties the flow. The one whose screen lay beneath is active again. */
export const closeFlow = createAction<PaymentsFlowTypes>('PAYMENTS/CLOSE_FLOW');
export const setStep = createAction('PAYMENTS/SET_STEP', (nextStep: Step | undefined, previousStep: Step) =>
  withPayload({ nextStep, previousStep }),
);
export const jumpToStep = createAction<Step>('PAYMENTS/JUMP_TO_STEP');
export const popStepHistory = createAction('PAYMENTS/POP_STEP_HISTORY');
export const clearStepHistory = createAction('PAYMENTS/CLEAR_STEP_HISTORY');
const setAnyData = createAction<{ key: keyof Data; value: unknown }>('PAYMENTS/SET_DATA');
export const setData = <Key extends keyof Data>(key: Key, value: Data[Key]) => setAnyData({ key, value });
/** Keys that the record lacks keep their values. */
export const setDataBatch = createAction<Partial<Data>>('PAYMENTS/SET_DATA_BATCH');
/** Whatever was chosen or typed for another payee is gone, a laisee's greeting too; the terms of the flow stay. */
export const startPayment =
  (payment: Partial<PaymentData>): AppThunk =>
  (dispatch, getState) => {
    const { laisee } = getState().payments.payment.data;
    const unwritten = laisee && { ...laisee, message: '', isPair: false };
    dispatch(setDataBatch({ ...BLANK_PAYMENT, laisee: unwritten, ...payment }));
  };
export const preselectFromAccount = createAction<SourceAccount>('PAYMENTS/PRESELECT_FROM_ACCOUNT');
export const resetFlow = createAction('PAYMENTS/RESET_FLOW');
export const setIsLoading = createAction<boolean>('PAYMENTS/IS_LOADING');
export const setIsConfirming = createAction<boolean>('PAYMENTS/SET_IS_CONFIRMING');
export const setStatus = createAction<PaymentStatus | null>('PAYMENTS/SET_STATUS');
export const setErrorCode = createAction<string | null>('PAYMENTS/SET_ERROR_CODE');

type AnyFlow = FlowState<Step> & { data: Partial<Data> };

export const getFlowState = (state: PaymentsState): AnyFlow | undefined =>
  state.activeFlow ? state[state.activeFlow] : undefined;

export const getStateWithPreselectedFromAccount = (state: PaymentsState, account: SourceAccount): PaymentsState => ({
  ...state,
  payment: { ...state.payment, data: { ...state.payment.data, fromAccount: account } },
});

/** With one flow as it starts, and open or not. Progress and outcome, beside the flows, are those of the payment. */
function withFreshFlow(state: PaymentsState, flow: PaymentsFlowTypes, isOpen: boolean): PaymentsState {
  const { activeFlow, flowsBeneath, approveRequest, requestPayment } = state;
  const others = (activeFlow ? [...flowsBeneath, activeFlow] : flowsBeneath).filter((each) => each !== flow);
  const open = isOpen ? [...others, flow] : others;
  const order = { activeFlow: open.at(-1) ?? null, flowsBeneath: open.slice(0, -1) };
  if (flow !== PaymentsFlowTypes.PAYMENT) return { ...state, [flow]: initialPaymentsState[flow], ...order };
  return { ...initialPaymentsState, approveRequest, requestPayment, ...order };
}

function withData(flow: AnyFlow, data: Partial<Data>): AnyFlow {
  const standing = data.payee && { isSavedPayee: Boolean(data.payee.id) && !data.payee.isFromPhoneBook };
  const { fromAccount } = flow.data;
  // The customer's account makes way for another one only when they choose a currency that it doesn't hold.
  const isLeft = data.currency && fromAccount && getUnionAccountBalance(fromAccount, data.currency) <= 0;
  return { ...flow, data: { ...flow.data, ...(isLeft && { fromAccount: undefined }), ...data, ...standing } };
}

function reduceFlow(flow: AnyFlow, action: UnknownAction): AnyFlow {
  if (setStep.match(action)) return withStep(flow, action.payload.nextStep, action.payload.previousStep);
  if (jumpToStep.match(action)) return { ...flow, currentStep: action.payload };
  if (popStepHistory.match(action)) return withoutLastStep(flow);
  if (clearStepHistory.match(action)) return { ...flow, stepHistory: [] };
  if (setAnyData.match(action)) return withData(flow, { [action.payload.key]: action.payload.value });
  if (setDataBatch.match(action)) return withData(flow, action.payload);
  return flow;
}

export const paymentsReducer: Reducer<PaymentsState> = (state = initialPaymentsState, action) => {
  if (resetFlow.match(action)) return initialPaymentsState;
  if (setActiveFlow.match(action)) return { ...state, activeFlow: action.payload };
  if (openFlow.match(action)) return withFreshFlow(state, action.payload, true);
  if (closeFlow.match(action)) return withFreshFlow(state, action.payload, false);
  if (setIsLoading.match(action)) return { ...state, isLoading: action.payload };
  if (setIsConfirming.match(action)) return { ...state, isConfirming: action.payload };
  if (setStatus.match(action)) return { ...state, status: action.payload };
  if (setErrorCode.match(action)) return { ...state, errorCode: action.payload };
  if (preselectFromAccount.match(action)) return getStateWithPreselectedFromAccount(state, action.payload);

  const { activeFlow } = state;
  if (!activeFlow) return state;
  const flow = reduceFlow(state[activeFlow], action);
  return flow === state[activeFlow] ? state : { ...state, [activeFlow]: flow };
};

export const paymentDataSelector = (state: RootState): PaymentData => state.payments.payment.data;

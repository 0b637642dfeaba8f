import { rememberOwner } from '#/core/state/flow/flowOwners';
import type { AppThunk } from '#/core/state/types';
import { checkAndSetLocalTransferFlagIfNeeded } from '#/domain/payments/limits/checkAndSetLocalTransferFlagIfNeeded';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import {
  jumpToStep,
  openFlow,
  PaymentsFlowTypes,
  paymentDataSelector,
  setData,
} from '#/domain/payments/transfers/paymentsSlice';
import type { PaymentFlowParams } from '../routes';
import { getPaymentActionType } from './stepRules';

export const openPaymentFlow =
  ({ syncStep, syncData = [], isAppToApp = false }: PaymentFlowParams): AppThunk =>
  (dispatch, getState) => {
    dispatch(openFlow(PaymentsFlowTypes.PAYMENT));
    for (const { key, value } of syncData) dispatch(setData(key, value));

    const isPayeeGiven = syncData.some(({ key }) => key === 'payee');
    const payee = isPayeeGiven ? paymentDataSelector(getState()).payee : undefined;
    dispatch(setData('paymentActionType', getPaymentActionType(syncStep, payee)));
    dispatch(setData('isApp2App', isAppToApp));
  };

/** A customer who has never chosen a limit does that first, unless they may only want to show their own code. */
export const jumpToEntryStep =
  (syncStep: PaymentSteps, dailyLimit: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isStillOwn = dispatch(rememberOwner('payments.payment'));
    const mayStart = (await checkAndSetLocalTransferFlagIfNeeded(dailyLimit)) || syncStep === PaymentSteps.SET_QR_CODE;
    if (!isStillOwn() || getState().payments.payment.currentStep) return;
    dispatch(jumpToStep(mayStart ? syncStep : PaymentSteps.SET_TRANSFER_LIMIT));
  };

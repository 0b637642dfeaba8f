import { NavigationService } from '#/core/navigation/NavigationService';
import type { AppThunk, RootState } from '#/core/state/types';
import {
  type TransitionTypes as ApprovalTransition,
  approveRequestNavigationFlow,
} from '../requests/approveRequestFlow';
import {
  type TransitionTypes as RequestTransition,
  requestPaymentNavigationFlow,
} from '../requests/requestPaymentFlow';
import { PaymentSteps } from './PaymentSteps';
import { paymentNavigationFlow, type TransitionTypes } from './paymentFlow';
import { clearStepHistory, getFlowState, jumpToStep, popStepHistory, setStep } from './paymentsSlice';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    kiv_credit_selection_payment_transfer_revise: true;
  }
}

/** With nothing but deposit accounts to pay from by FPS, the account is chosen beside the amount. */
function isAccountStepNeeded({ payments, app }: RootState): boolean {
  const { creditFpsAvailable, supportRtgs, hasCreditAccountItem } = payments.payment.data;
  const showsCreditItem = Boolean(app.customerFeatureFlags?.kiv_credit_selection_payment_transfer_revise?.enabled);
  return creditFpsAvailable || supportRtgs || (showsCreditItem && hasCreditAccountItem);
}

/** A transition that the current step does not list moves nothing. */
export const moveToNextStep =
  (transition: TransitionTypes): AppThunk =>
  (dispatch, getState) => {
    const { currentStep } = getState().payments.payment;
    const listed = currentStep && paymentNavigationFlow[currentStep].on[transition];
    if (!listed) return;

    const isSkipped = listed === PaymentSteps.CHOOSE_ACCOUNT && !isAccountStepNeeded(getState());
    dispatch(setStep(isSkipped ? PaymentSteps.INPUT_DETAILS : listed, currentStep));
  };

export const moveRequestOn =
  (transition: RequestTransition): AppThunk =>
  (dispatch, getState) => {
    const { currentStep } = getState().payments.requestPayment;
    const next = currentStep && requestPaymentNavigationFlow[currentStep]?.on?.[transition];
    if (next) dispatch(setStep(next, currentStep));
  };

export const moveApprovalOn =
  (transition: ApprovalTransition): AppThunk =>
  (dispatch, getState) => {
    const { currentStep } = getState().payments.approveRequest;
    const next = currentStep && approveRequestNavigationFlow[currentStep]?.on?.[transition];
    if (next) dispatch(setStep(next, currentStep));
  };

/** Rewinds to the given step or to the first, and leaves the flow when there is neither. */
export const resetStep =
  (step?: PaymentSteps): AppThunk =>
  (dispatch, getState) => {
    const target = step ?? getState().payments.payment.stepHistory[0];
    if (!target) return NavigationService.goBack();
    dispatch(jumpToStep(target));
    dispatch(clearStepHistory());
  };

/** Undoes the active flow's last move forward, and leaves its screen when there is none. */
export const moveToPreviousStep = (): AppThunk => (dispatch, getState) => {
  const previousStep = getFlowState(getState().payments)?.stepHistory.at(-1);
  if (!previousStep) return NavigationService.goBack();
  dispatch(popStepHistory());
  dispatch(jumpToStep(previousStep));
};

/*
 * Runs the approval of a received payment request, from choosing an account to the result. The
 * outer screen sets the flow up from the route, and the inner one loads accounts, limits and
 * payees and picks the view for the current step. An effect leads a customer with no daily limit
 * to a prompt and back again once a limit exists. `useApproveRequest` sends the approval and
 * supplies the submission state that the frame displays.
 */
import '../texts';
import { useEffect } from 'react';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import {
  ApproveRequestSteps,
  approveRequestStepOrder,
  TransitionTypes,
} from '#/domain/payments/requests/approveRequestFlow';
import { moveApprovalOn } from '#/domain/payments/transfers/moveToNextStep';
import { clearStepHistory, jumpToStep } from '#/domain/payments/transfers/paymentsSlice';
import { SetTransferLimitPrompt } from '../../transfer/flow/SetTransferLimit';
import { FlowNotReady } from '../FlowNotReady';
import { RequestFlowFrame } from '../RequestFlowFrame';
import { RequestResult } from '../RequestResult';
import { useRequestFlow } from '../useRequestFlow';
import { getApproveRequestKeyValues } from './getApproveRequestKeyValues';
import { InputApproveRequestDetail } from './InputApproveRequestDetail';
import { useApproveRequest } from './useApproveRequest';

const { SET_TRANSFER_LIMIT, CHOOSE_PAYMENT_ACCOUNT, SUCCESS } = ApproveRequestSteps;

/**
 * The flow mounts once `useRequestFlow` says so, because the inner component reads
 * `receivedRequest` from the slice without checking for it.
 */
export function ApproveRequestFlowScreen({ route }: ScreenProps<'ApproveRequestFlow'>) {
  return useRequestFlow('approveRequest', route.params) ? <ApproveRequestFlow /> : null;
}

function ApproveRequestFlow() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentStep, data } = useTypedSelector((state) => state.payments.approveRequest);
  const { submission, approveRequest, confirmation, errorPopup } = useApproveRequest();
  // The first read goes to the network so that the accounts are current when the flow opens. Later
  // reads may use the cache, which avoids another request on each cache update.
  const deposits = useDepositAccounts({ fetchPolicy: 'network-only', nextFetchPolicy: 'cache-first' });
  const limits = useTransactionLimits();
  const payees = useGetSavedPayees();
  const { customer } = deposits;
  const { transactionLimits } = limits;
  const { amount, currency } = data.receivedRequest;
  // Undefined while the limits load, which isn't the same as 0, a customer with no limit.
  const dailyLimit = transactionLimits?.dailyLimit;

  // The limit may have been changed on another screen, so it is read again on return. The effect
  // below then reacts to the new value.
  useRefetchOnReturn(limits.refetch);

  // Without any limit nothing can be paid. The prompt is no step to come back to.
  useEffect(() => {
    // Compares with 0 exactly, so limits still loading don't bring up the prompt. With 0 the flow
    // jumps to the prompt; if a refetch then gives 5000, the next run moves on with OK.
    if (dailyLimit === 0 && currentStep === CHOOSE_PAYMENT_ACCOUNT) dispatch(jumpToStep(SET_TRANSFER_LIMIT));
    if (!dailyLimit || currentStep !== SET_TRANSFER_LIMIT) return;
    dispatch(moveApprovalOn(TransitionTypes.OK));
    // Comes after the move, so that anything the move adds to the history is cleared as well.
    dispatch(clearStepHistory());
  }, [dispatch, currentStep, dailyLimit]);

  // Once sending has begun, the frame must stay mounted. Otherwise a query that loads or fails
  // again could replace the submission page or the result with the wheel.
  const isSent = currentStep === SUCCESS || submission.isSubmitting || submission.page !== undefined;
  // Payees are waited for but not required: if they fail to load, the step gets an empty list.
  // Just accounts and limits can lead to the error with its retry.
  if (!isSent && (!customer || !transactionLimits || payees.loading)) {
    return <FlowNotReady failed={[deposits, limits].filter(({ hasError }) => hasError)} />;
  }

  return (
    <RequestFlowFrame
      title={t('payment.approveRequest.title')}
      stepOrder={approveRequestStepOrder}
      submission={submission}
      sum={{ amount, currencyLabel: currency }}
    >
      {currentStep === SET_TRANSFER_LIMIT && <SetTransferLimitPrompt />}
      {currentStep === CHOOSE_PAYMENT_ACCOUNT && customer && transactionLimits && (
        <InputApproveRequestDetail
          deposits={customer}
          limits={transactionLimits}
          payees={payees.data ?? []}
          confirmation={confirmation}
          isSending={submission.isSubmitting}
          onApprove={approveRequest}
        />
      )}
      {currentStep === SUCCESS && (
        <RequestResult
          title={t('payment.approveRequest.success.title')}
          amount={amount}
          currency={currency}
          rows={getApproveRequestKeyValues(t, data)}
        />
      )}
      {errorPopup}
    </RequestFlowFrame>
  );
}

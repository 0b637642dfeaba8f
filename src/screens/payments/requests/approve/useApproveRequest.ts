import '#/domain/orders/texts';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { generateNullVariableMessage } from '#/core/errors/generateNullVariableMessage';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import type { Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { PaymentsErrorCodes } from '#/domain/payments/errors/PaymentsErrors';
import { type ApproveRequestData, TransitionTypes } from '#/domain/payments/requests/approveRequestFlow';
import {
  ApproveRequestedMoneyDocument,
  type ApproveRequestedMoneyMutationVariables,
} from '#/domain/payments/requests/requests.generated';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { moveApprovalOn } from '#/domain/payments/transfers/moveToNextStep';
import {
  PAYMENT_EVENTS,
  type PaymentResult,
  paymentTransactionEventHandler,
  readPosting,
  verifyTransactionState,
} from '#/domain/payments/transfers/submission/paymentVerdicts';
import { RequestErrorCodes } from '../RequestErrors';

/** After these there is nothing left to pay. */
const CLOSED: readonly string[] = [
  PaymentsErrorCodes.RequestAlreadyDeclined,
  PaymentsErrorCodes.RequestAlreadyExpired,
  PaymentsErrorCodes.RequestAlreadyCancelled,
  RequestErrorCodes.AlreadyPaid,
];

export const approval: Submission<ApproveRequestedMoneyMutationVariables, PaymentResult> = {
  name: 'ApproveRequestedMoney',
  title: 'order.transfer',
  tellsApart: { requestId: true, fromAccountId: true },
  async send(variables, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: ApproveRequestedMoneyDocument,
      variables,
      context: { requestId },
    });
    return readPosting(data?.approveRequestToPay);
  },
  // By the id of this sending: under the received request, the bank may still hold a payment that came back.
  find: ({ requestId }) => verifyTransactionState(requestId),
  events: PAYMENT_EVENTS,
  readEvent: paymentTransactionEventHandler,
  patience: 4000,
  refresh: refetchActivitiesAndBalances,
};

export function useApproveRequest() {
  const dispatch = useTypedDispatch();
  const confirmation = useIsVisible();
  const { handleError, errorPopup } = usePaymentErrors();

  const submission = useSubmission(
    { ...approval, prepare: (order) => dispatch(performTmxProfiling()).then(() => order) },
    {
      onDone() {
        confirmation.hide();
        dispatch(moveApprovalOn(TransitionTypes.OK));
      },
      onRefused(error) {
        confirmation.hide();
        handleError({ error, actionOnClose: CLOSED.includes(error.errorCode) ? NavigationService.goBack : undefined });
      },
    },
  );

  function approveRequest({ receivedRequest, fromAccount }: ApproveRequestData) {
    if (!fromAccount) {
      const debugMessage = `Request account invalid: ${generateNullVariableMessage({ fromAccount })}`;
      throw new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage });
    }
    submission.submit({ requestId: receivedRequest.requestId, fromAccountId: fromAccount.id });
  }

  return {
    submission,
    approveRequest,
    errorPopup,
    confirmation: { ...confirmation, isVisible: confirmation.isVisible && !submission.page },
  };
}

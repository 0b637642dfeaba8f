import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { RequestMoneyInput } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { getIdentifierKey, payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { RequestMoneyDocument, type RequestMoneyMutation } from '#/domain/payments/requests/requests.generated';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { moveRequestOn } from '#/domain/payments/transfers/moveToNextStep';
import { setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { TransitionTypes } from '#/domain/payments/transfers/requestPaymentFlow';
import { getAsked } from './requestees';
import { splitRequest } from './splitRequest';

type SentRequest = RequestMoneyMutation['requestMoney'];

export const requestMoney: Submission<Omit<RequestMoneyInput, 'requestId'>, SentRequest> = {
  name: 'RequestMoney',
  // A customer who starts over may word the message anew.
  identify: ({ items, currency }) => [
    currency,
    ...items.map(({ identifier, amount }) => [getIdentifierKey(identifier), amount]),
  ],
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: RequestMoneyDocument,
      variables: { input: { ...order, requestId } },
    });
    return data?.requestMoney && done(data.requestMoney);
  },
  refresh: refetchActivitiesAndBalances,
};

export function useSendRequest() {
  const dispatch = useTypedDispatch();
  const data = useTypedSelector((state) => state.payments.requestPayment.data);
  const confirmation = useIsVisible();
  const { handleError, errorPopup } = usePaymentErrors();

  const submission = useSubmission(requestMoney, {
    onDone({ paymentRequestItemDbIds, description }) {
      confirmation.hide();
      dispatch(setDataBatch({ paymentRequestItemDbIds: [...paymentRequestItemDbIds], description: description ?? '' }));
      dispatch(moveRequestOn(TransitionTypes.SUCCESS));
    },
    onRefused(error) {
      confirmation.hide();
      handleError({ error });
    },
  });

  function send() {
    const items = getAsked(splitRequest(data).requestees).map(({ phoneNumber, bankAccountTarget, amount }) => ({
      identifier: payeeToIdentifier({ phoneNumber, account: bankAccountTarget?.bankAccount }),
      amount,
    }));
    submission.submit({ items, currency: data.currency, description: data.description.trim() || undefined });
  }

  return {
    submission,
    send,
    errorPopup,
    confirmation: { ...confirmation, isVisible: confirmation.isVisible && !submission.page },
  };
}

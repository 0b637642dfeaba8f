import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { RequestMoneyInput } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { RequestMoneyDocument } from '#/domain/payments/requests/requests.generated';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { moveRequestOn } from '#/domain/payments/transfers/moveToNextStep';
import { setData } from '#/domain/payments/transfers/paymentsSlice';
import { TransitionTypes } from '#/domain/payments/transfers/requestPaymentFlow';
import { getAsked } from './requestees';
import { splitRequest } from './splitRequest';

const requestMoney: Submission<Omit<RequestMoneyInput, 'requestId'>, readonly string[]> = {
  name: 'RequestMoney',
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: RequestMoneyDocument,
      variables: { input: { ...order, requestId } },
    });
    return data?.requestMoney && done(data.requestMoney.paymentRequestItemDbIds);
  },
  refresh: refetchActivitiesAndBalances,
};

export function useSendRequest() {
  const dispatch = useTypedDispatch();
  const data = useTypedSelector((state) => state.payments.requestPayment.data);
  const confirmation = useIsVisible();
  const { handleError, errorPopup } = usePaymentErrors();

  const submission = useSubmission(requestMoney, {
    onDone(itemIds) {
      confirmation.hide();
      dispatch(setData('paymentRequestItemDbIds', [...itemIds]));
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

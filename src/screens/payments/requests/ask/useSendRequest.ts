/*
 * Sends a money request and steers the flow by its outcome. `send` splits the stored data afresh,
 * keeps those with an amount above zero and submits them through `requestMoney`, which says how
 * requests are told apart and how one is sent. Success stores what the server returned and moves
 * the flow on, while a refusal goes to the payment errors. Either way the confirmation is hidden
 * first.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { PaymentCurrency } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { getIdentifierKey, payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import type { Requestee } from '#/domain/payments/payees/model/Payee';
import { TransitionTypes } from '#/domain/payments/requests/requestPaymentFlow';
import { RequestMoneyDocument, type RequestMoneyMutation } from '#/domain/payments/requests/requests.generated';
import { usePaymentErrors } from '#/domain/payments/transfers/errors/usePaymentErrors';
import { moveRequestOn } from '#/domain/payments/transfers/moveToNextStep';
import { setDataBatch } from '#/domain/payments/transfers/paymentsSlice';
import { getAsked } from './requestees';
import { splitRequest } from './splitRequest';

type SentRequest = RequestMoneyMutation['requestMoney'];

export interface MoneyRequest {
  readonly asked: readonly Requestee[];
  readonly currency: PaymentCurrency;
  readonly description: string;
}

/**
 * Used both for the address that is sent and for the comparison of people without a `payeeKey`, so
 * the two agree.
 */
const getAddress = ({ phoneNumber, bankAccountTarget }: Requestee) =>
  payeeToIdentifier({ phoneNumber, account: bankAccountTarget?.bankAccount });

export const requestMoney: Submission<MoneyRequest, SentRequest> = {
  name: 'RequestMoney',
  title: 'order.moneyRequest',
  // A customer who starts over may word the message anew, and choose the same people in another order or by another
  // address.
  tellsApart: {
    // Each person becomes one string with their amount, such as "ben 60", and sorting takes out
    // the order of choosing. `map` makes a new array, so the sort does not touch the readonly
    // input.
    asked: (asked) =>
      asked.map((entry) => `${entry.payeeKey ?? getIdentifierKey(getAddress(entry))} ${entry.amount}`).sort(),
    currency: true,
    description: false,
  },
  async send({ asked, currency, description }, requestId) {
    const items = asked.map((entry) => ({
      identifier: getAddress(entry),
      payeeKey: entry.payeeKey,
      amount: entry.amount,
    }));
    // `requestId` comes from the caller and travels with the input. A description of nothing but
    // blanks is left out.
    const input = { requestId, items, currency, description: description.trim() || undefined };
    const { data } = await apolloClient.mutate({ mutation: RequestMoneyDocument, variables: { input } });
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
      // Stored before the flow moves on, so that the next step finds the ids and the description
      // as the server returned them. A missing description becomes an empty string.
      dispatch(setDataBatch({ paymentRequestItemDbIds: [...paymentRequestItemDbIds], description: description ?? '' }));
      dispatch(moveRequestOn(TransitionTypes.SUCCESS));
    },
    onRefused(error) {
      confirmation.hide();
      handleError({ error });
    },
  });

  function send() {
    const { currency, description } = data;
    // The shares are worked out here from the total, the typed amounts and `includeMyShare`. The
    // customer's own share is not among the requestees, so it is not sent.
    submission.submit({ asked: getAsked(splitRequest(data).requestees), currency, description });
  }

  // The confirmation gives way as soon as the submission has a page of its own to show, even if it
  // has not been hidden yet.
  return {
    submission,
    send,
    errorPopup,
    confirmation: { ...confirmation, isVisible: confirmation.isVisible && !submission.page },
  };
}

import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { Submission } from '#/core/submission/Submission';
import { asTyped } from '#/core/submission/tellApart';
import { getIdentifierKey } from '#/domain/payments/payees/model/identifiers';
import { asFirstDay } from '#/domain/payments/transfers/schedule/schedule';
import { type PaymentOrder, readCoverKey } from '#/domain/payments/transfers/submission/paymentOrder';
import {
  PAYMENT_EVENTS,
  type PaymentResult,
  paymentTransactionEventHandler,
  readPosting,
  verifyTransactionState,
} from '#/domain/payments/transfers/submission/paymentVerdicts';
import {
  ExecuteFpsPaymentDocument,
  ExecuteRtgsPaymentDocument,
  MakePaymentDocument,
  PayUnionPayDocument,
} from '#/domain/payments/transfers/submission/submission.generated';

async function send({ operation, input, unionPay }: PaymentOrder, requestId: string, isAnother = false) {
  if (unionPay) {
    const { fromAccountId, amount, reviewedFee } = input;
    const variables = { input: { ...unionPay, requestId, fromAccountId, amount, reviewedFee } };
    return (await apolloClient.mutate({ mutation: PayUnionPayDocument, variables, context: { requestId } })).data
      ?.payUnionPay;
  }
  const options = { variables: { input: { ...input, isAnother, requestId } }, context: { requestId } };
  switch (operation) {
    case 'makePayment':
      return (await apolloClient.mutate({ ...options, mutation: MakePaymentDocument })).data?.makePayment;
    case 'executeFpsPayment':
      return (await apolloClient.mutate({ ...options, mutation: ExecuteFpsPaymentDocument })).data?.executeFpsPayment;
    case 'executeRtgsPayment':
      return (await apolloClient.mutate({ ...options, mutation: ExecuteRtgsPaymentDocument })).data?.executeRtgsPayment;
  }
}

/** Between digits, what parts them counts: table 1-2 is not table 12. */
const toBareReference = (text?: string | null) => asTyped(text?.replace(/(\d)[\s\p{P}]+(?=\d)/gu, '$1+'));

export const paymentSubmission: Submission<PaymentOrder, PaymentResult> = {
  name: 'payment',
  title: 'order.transfer',
  amountOf: ({ input: { amount, currency } }) => amountWithCurrency(amount, currency),
  // A customer who starts over gets a new look-up, may word the message or the laisee anew, and may reach the payee by
  // another address. If the first attempt went through, the fee may be another too, and the account that it emptied is
  // no longer on offer.
  tellsApart: {
    operation: false,
    payeeKey: true,
    // The bank's quote decides what it costs here.
    unionPay: { qrInfo: true, orderAmount: true, tipAmount: true, quoteId: false },
    input: {
      fromAccountId: false,
      identifier: (identifier, { payeeKey, unionPay }) =>
        payeeKey || unionPay ? undefined : getIdentifierKey(identifier),
      payeeId: false,
      proxyLookupId: false,
      amount: (amount, { unionPay }) => (unionPay ? undefined : amount),
      currency: true,
      reviewedFee: false,
      description: false,
      billNumber: asTyped,
      merchantReference: toBareReference,
      purpose: true,
      laisee: (laisee) => laisee && readCoverKey(laisee.cover).isPair,
      schedule: { startDate: asFirstDay(), frequency: true, endDate: true, numberOfTransactions: true },
    },
  },
  // An account can be paid without its key, which the bank may have failed to give just when an answer was lost.
  alsoSentAs: (order) => (order.payeeKey && order.input.identifier.account ? [{ ...order, payeeKey: undefined }] : []),
  send: async (...request) => readPosting(await send(...request)),
  find: ({ order, requestId }) => verifyTransactionState(requestId, order.operation === 'executeFpsPayment'),
  events: PAYMENT_EVENTS,
  readEvent: paymentTransactionEventHandler,
  patience: 4000,
  refresh: refetchActivitiesAndBalances,
};

import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { Submission } from '#/core/submission/Submission';
import { getIdentifierKey } from '#/domain/payments/payees/model/identifiers';
import { identifyByDay } from '#/domain/payments/transfers/schedule/schedule';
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

/** The number of a bill, however the customer groups its digits. */
const toBareNumber = (text?: string | null) => text?.replace(/[\s\p{P}]/gu, '').toUpperCase();

/** Between digits, what parts them counts: table 1-2 is not table 12. */
const toBareReference = (text?: string | null) => toBareNumber(text?.replace(/(\d)[\s\p{P}]+(?=\d)/gu, '$1+'));

/** Whether another value makes it another payment, as it stands or by what `identity` makes of it. */
const TELLS_APART: Record<keyof PaymentOrder['input'], boolean> = {
  fromAccountId: false,
  identifier: false,
  proxyLookupId: false,
  amount: true,
  currency: true,
  reviewedFee: false,
  description: false,
  billNumber: true,
  merchantReference: true,
  purpose: true,
  laisee: false,
  schedule: true,
};

// A customer who starts over gets a new look-up, may word the message or the laisee anew, and may reach the payee by
// another address. If the first attempt went through, the fee may be another too, and the account that it emptied is
// no longer on offer.
const identity = identifyByDay<PaymentOrder>(
  ({ input }) => input.schedule?.startDate,
  ({ input, payeeKey, unionPay }, startDate) => {
    if (unionPay) return [unionPay.qrInfo, unionPay.orderAmount, unionPay.tipAmount];
    return {
      ...Object.fromEntries(Object.entries(input).filter(([field]) => TELLS_APART[field as keyof typeof TELLS_APART])),
      billNumber: toBareNumber(input.billNumber),
      merchantReference: toBareReference(input.merchantReference),
      payee: payeeKey ?? getIdentifierKey(input.identifier),
      isPair: input.laisee && readCoverKey(input.laisee.cover).isPair,
      schedule: { ...input.schedule, startDate },
    };
  },
);

export const paymentSubmission: Submission<PaymentOrder, PaymentResult> = {
  name: 'payment',
  ...identity,
  // An account can be paid without its key, which the bank may have failed to give just when an answer was lost.
  identifyAlso: (order) =>
    order.payeeKey && order.input.identifier.account ? [identity.identify({ ...order, payeeKey: undefined })] : [],
  send: async (...request) => readPosting(await send(...request)),
  find: ({ order, requestId }) => verifyTransactionState(requestId, order.operation === 'executeFpsPayment'),
  events: PAYMENT_EVENTS,
  readEvent: paymentTransactionEventHandler,
  patience: 4000,
  refresh: refetchActivitiesAndBalances,
};

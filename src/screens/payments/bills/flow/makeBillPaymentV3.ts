import '#/domain/orders/texts';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { type BillPaymentInput, Event, PostingState } from '#/core/graphql/schema.generated';
import { done, over, processing, refused, type Submission } from '#/core/submission/Submission';
import type { RecurringEndCondition } from '#/domain/payments/transfers/RecurringEndOptions';
import { asFirstDay } from '#/domain/payments/transfers/schedule/schedule';
import type { BillPaymentData } from './billPaymentSlice';
import { toBillSchedule } from './billSchedule';
import {
  BillPaymentOfRequestDocument,
  type BillPaymentResultFragment,
  MakeBillPaymentDocument,
} from './flow.generated';

export type BillOrder = Omit<BillPaymentInput, 'requestId' | 'isAnother'> & {
  /** A number of payments is sent as the day of the last, which moves with the first. */
  chosenEnd?: RecurringEndCondition;
};

export function toBillOrder(data: BillPaymentData): BillOrder | undefined {
  const { merchant, bill, fromAccount, amount } = data;
  if (!merchant || !fromAccount || !amount) return undefined;
  return {
    fromAccountId: fromAccount.id,
    merchantNo: merchant.merchantNo,
    billTypeCode: bill?.typeCode,
    billAccount: data.toBillNumber,
    amount,
    schedule: data.dateToTransfer || data.frequency ? toBillSchedule(data, toHongKongDay()) : undefined,
    chosenEnd: data.frequency && data.recurringEndCondition,
  };
}

function verdictOf(result: BillPaymentResultFragment | null | undefined) {
  if (!result) return undefined;
  if (result.state === PostingState.Accepted) return done(result);
  if (result.state === PostingState.Cancelled) return over();
  return result.state === PostingState.Rejected ? refused(result.errorCode) : processing(result);
}

export const makeBillPaymentV3: Submission<BillOrder, BillPaymentResultFragment> = {
  name: 'MakeBillPayment',
  title: 'order.bill',
  amountOf: ({ amount }) => amountWithCurrency(amount, 'HKD'),
  tellsApart: {
    // If the first attempt went through, the account that it emptied is no longer on offer.
    fromAccountId: false,
    merchantNo: true,
    billTypeCode: true,
    billAccount: true,
    amount: true,
    schedule: { startDate: asFirstDay(), frequency: true, endDate: false },
    chosenEnd: true,
  },
  async send({ chosenEnd: _, ...order }, requestId, isAnother = false) {
    const { data } = await apolloClient.mutate({
      mutation: MakeBillPaymentDocument,
      variables: { input: { ...order, isAnother, requestId } },
      context: { requestId },
    });
    return verdictOf(data?.makeBillPayment);
  },
  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: BillPaymentOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.billPaymentOfRequest);
  },
  events: [Event.TransactionCompletedEvent, Event.TransactionRejectedEvent],
  patience: 10_000,
  refresh: refetchActivitiesAndBalances,
};

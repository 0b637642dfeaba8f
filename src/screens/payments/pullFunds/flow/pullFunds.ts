import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { PullFundsInput } from '#/core/graphql/schema.generated';
import { ActivityStatus, Event } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done, over, processing, refused } from '#/core/submission/Submission';
import type { FundsPullResultFragment } from '#/domain/payments/pulls/pullFunds.generated';
import { FundsPullOfRequestDocument, PullFundsDocument } from '#/domain/payments/pulls/pullFunds.generated';
import { asFirstDay } from '#/domain/payments/transfers/schedule/schedule';

export type PullOrder = Omit<PullFundsInput, 'requestId'> & { amount: number };

function verdictOf(result: FundsPullResultFragment | null | undefined) {
  if (!result) return undefined;
  if (result.status === ActivityStatus.Completed) return done(result);
  if (result.status === ActivityStatus.Cancelled) return over();
  return result.status === ActivityStatus.Failed ? refused(result.errorCode) : processing(result);
}

export const pullFunds: Submission<PullOrder, FundsPullResultFragment> = {
  name: 'PullFunds',
  title: 'order.transferIn',
  amountOf: ({ amount, currency }) => amountWithCurrency(amount, currency),
  tellsApart: {
    identifier: true,
    toAccountId: true,
    amount: true,
    currency: true,
    schedule: { startDate: asFirstDay(), frequency: true, endDate: true, numberOfTransactions: true },
  },

  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: PullFundsDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return verdictOf(data?.pullFunds);
  },

  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: FundsPullOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.fundsPullOfRequest);
  },

  events: [Event.ActivityUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};

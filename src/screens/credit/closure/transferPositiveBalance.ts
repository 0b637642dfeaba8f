import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { roundToPrecision } from '#/components/numbers/rounding';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { ActivityStatus, type CurrencyCode, Event } from '#/core/graphql/schema.generated';
import { done, processing, refused, type Submission } from '#/core/submission/Submission';
import { PositiveBalanceTransferOfRequestDocument, TransferPositiveBalanceDocument } from './closure.generated';

function verdictOf(transfer: { transactionId: string; status: ActivityStatus } | null | undefined) {
  if (!transfer) return undefined;
  if (transfer.status === ActivityStatus.Completed) return done(transfer.transactionId);
  return transfer.status === ActivityStatus.Failed ? refused('ERR_PAY_001') : processing(transfer.transactionId);
}

/** The bank decides where the money goes. The result is the transaction's id. */
export const transferPositiveBalance: Submission<{ amount: number; currency: CurrencyCode }, string> = {
  name: 'TransferPositiveBalance',
  title: 'order.transfer',
  amountOf: ({ amount, currency }) => amountWithCurrency(amount, currency),
  tellsApart: { amount: true, currency: true },

  async send({ amount, currency }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: TransferPositiveBalanceDocument,
      variables: { input: { amount: roundToPrecision(amount, 6), currency } },
      context: { requestId },
    });
    return verdictOf(data?.transferPositiveBalance);
  },

  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: PositiveBalanceTransferOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.ownTransferOfRequest);
  },

  events: [Event.ActivityUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};

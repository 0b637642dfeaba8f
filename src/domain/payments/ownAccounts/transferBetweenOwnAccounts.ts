import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { ActivityStatus, Event, type OwnTransferInput } from '#/core/graphql/schema.generated';
import { done, processing, refused, type Submission } from '#/core/submission/Submission';
import {
  type OwnTransferFragment,
  OwnTransferOfRequestDocument,
  TransferBetweenOwnAccountsDocument,
} from './ownAccounts.generated';

type OwnTransferOrder = Omit<OwnTransferInput, 'requestId'> & { amount: number };

export function verdictOfTransfer(transfer: OwnTransferFragment | null | undefined) {
  if (!transfer) return undefined;
  if (transfer.status === ActivityStatus.Completed) return done(transfer);
  return transfer.status === ActivityStatus.Failed ? refused() : processing(transfer);
}

export async function findOwnTransfer({ requestId }: { requestId: string }) {
  const { data } = await apolloClient.query({
    query: OwnTransferOfRequestDocument,
    variables: { requestId },
    fetchPolicy: 'no-cache',
  });
  return verdictOfTransfer(data?.ownTransferOfRequest);
}

export const transferBetweenOwnAccounts: Submission<OwnTransferOrder, OwnTransferFragment> = {
  name: 'TransferBetweenOwnAccounts',
  title: 'order.transfer',
  amountOf: ({ amount, currency }) => amountWithCurrency(amount, currency),
  tellsApart: { fromAccountId: true, toAccountId: true, amount: true, currency: true },

  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: TransferBetweenOwnAccountsDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return verdictOfTransfer(data?.transferBetweenOwnAccounts);
  },

  find: findOwnTransfer,

  events: [Event.ActivityUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};

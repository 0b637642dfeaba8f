import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { Event, TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import { done, over, processing, refused, type Submission } from '#/core/submission/Submission';
import { TimeDepositErrorCodes } from '../TimeDepositErrors';
import type { TimeDepositAccount } from '../useTimeDepositAccounts';
import type { DepositOrder } from './depositOrder';
import { OpenTimeDepositDocument, TimeDepositOfRequestDocument } from './opening.generated';

function verdictOf(deposit: TimeDepositAccount | null | undefined) {
  if (!deposit) return undefined;
  switch (deposit.status) {
    case TimeDepositAccountStatus.Opened:
      return done(deposit);
    case TimeDepositAccountStatus.Rejected:
      return refused(TimeDepositErrorCodes.generic);
    case TimeDepositAccountStatus.PendingClosure:
    case TimeDepositAccountStatus.Closed:
      return over();
    default:
      return processing(deposit);
  }
}

export const openTimeDeposit: Submission<DepositOrder, TimeDepositAccount> = {
  name: 'OpenTimeDeposit',
  title: 'order.timeDeposit',
  // Whoever starts over may find another rate, and another account to pay from, and choose another reward.
  tellsApart: {
    productId: true,
    amount: true,
    fromAccountId: false,
    rewardType: false,
    renewalStrategy: false,
    reviewedTerms: false,
  },

  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: OpenTimeDepositDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return verdictOf(data?.openTimeDeposit);
  },

  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: TimeDepositOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.timeDepositOfRequest);
  },

  events: [Event.TimeDepositAccountUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};

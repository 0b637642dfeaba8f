import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { Event, TimeDepositClosureStatus } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done, processing, refused } from '#/core/submission/Submission';
import { TimeDepositErrorCodes } from '#/domain/deposits/TimeDepositErrors';
import type { TimeDepositClosureFragment } from './earlyWithdrawal.generated';
import { CloseTimeDepositDocument, TimeDepositClosureOfRequestDocument } from './earlyWithdrawal.generated';

function verdictOf(closure: TimeDepositClosureFragment | null | undefined) {
  if (!closure) return undefined;
  if (closure.status === TimeDepositClosureStatus.Completed) return done(closure);
  return closure.status === TimeDepositClosureStatus.Rejected
    ? refused(TimeDepositErrorCodes.generic)
    : processing(closure);
}

type Closure = { accountId: string; reviewedFee: number; reviewedMaturityDate: string | null };

export const closeTimeDeposit: Submission<Closure, TimeDepositClosureFragment> = {
  name: 'CloseTimeDeposit',
  title: 'order.endDeposit',
  tellsApart: { accountId: true, reviewedFee: false, reviewedMaturityDate: false },

  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CloseTimeDepositDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return verdictOf(data?.closeTimeDeposit);
  },

  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: TimeDepositClosureOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.timeDepositClosureOfRequest);
  },

  events: [Event.ActivityUpdatedEvent, Event.TimeDepositAccountUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};

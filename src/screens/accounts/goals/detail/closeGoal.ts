/*
 * Describes to the submission machinery how a goal is closed, how to find out whether that has
 * happened, and what to reload.
 */
import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { AccountStatus } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done } from '#/core/submission/Submission';
import { CloseGoalDocument, SubAccountDetailDocument } from '../goals.generated';

/** Name and balance are kept for the outcome, since the closing takes the goal away. */
export type Closing = { id: string; name: string; balance: number };

export const closeGoal: Submission<Closing, { id: string }> = {
  name: 'CloseGoal',
  title: 'order.closeGoal',
  tellsApart: { id: true, name: false, balance: false },
  isDoneOnce: true,
  // The request id travels both in the input, for the bank, and in the context, for the client's
  // links. An answer without a closing gives an empty value instead of done.
  async send({ id }, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CloseGoalDocument,
      variables: { input: { id, requestId } },
      context: { requestId },
    });
    return data?.closeGoal && done(data.closeGoal);
  },
  // Answers from the bank rather than the cache, which may still say open. A closure that is
  // pending counts as done; a goal that is still open gives undefined.
  async find({ order: { id } }) {
    const { data } = await apolloClient.query({
      query: SubAccountDetailDocument,
      variables: { accountId: id },
      fetchPolicy: 'no-cache',
    });
    const goal = data?.subAccount;
    return goal?.__typename === 'SubAccount' && goal.status !== AccountStatus.AccountStatusOpen
      ? done({ id })
      : undefined;
  },
  refresh: refetchActivitiesAndBalances,
};

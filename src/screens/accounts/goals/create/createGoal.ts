import '#/domain/orders/texts';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { AccountStatus, Event } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done, over, processing } from '#/core/submission/Submission';
import { asTyped } from '#/core/submission/tellApart';
import { CreateGoalDocument, GoalOfRequestDocument } from '../goals.generated';
import type { GoalOrder } from './subAccountParams';

type Goal = { id: string; status: AccountStatus };

const ENDED: readonly AccountStatus[] = [AccountStatus.AccountStatusPendingClosure, AccountStatus.AccountStatusClose];

function verdictOf(goal: Goal | null | undefined) {
  if (!goal) return undefined;
  if (goal.status === AccountStatus.AccountStatusOpen) return done(goal);
  return ENDED.includes(goal.status) ? over() : processing(goal);
}

/** Goal and saving rule travel together, so that neither is left without the other. */
export const createGoal: Submission<GoalOrder, Goal> = {
  name: 'CreateGoal',
  title: 'order.goal',
  // With a plan, its target and its end follow from the rule. The first transfer may be a day later at the second go.
  tellsApart: {
    name: asTyped,
    backgroundPattern: false,
    targetAmount: (target, { savingRule }) => (savingRule ? undefined : target),
    goalEndDate: (end, { savingRule }) => (savingRule || !end ? undefined : toHongKongDay(end)),
    savingRule: { fromAccountId: true, amount: true, frequency: true, startDate: false, endDate: false },
  },
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CreateGoalDocument,
      variables: { input: { ...order, requestId } },
      context: { requestId },
    });
    return verdictOf(data?.createGoal);
  },
  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: GoalOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.goalOfRequest);
  },
  events: [Event.SubAccountCreatedEvent, Event.SubAccountClosedEvent],
  patience: 5000,
  refresh: refetchActivitiesAndBalances,
};

import '#/domain/orders/texts';
import { apolloClient } from '#/core/graphql/apolloClient';
import { forget } from '#/core/graphql/changeList';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { SavingRuleTerms } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done } from '#/core/submission/Submission';
import { asFirstDay } from '#/domain/payments/transfers/schedule/schedule';
import { dayAfter } from '../../goals/target/months';
import { CreateSavingRuleDocument, RemoveSavingRuleDocument, UpdateSavingRuleDocument } from './sweep.generated';

type RuleChange =
  | { add: { toAccountId: string; terms: SavingRuleTerms } }
  | { update: { id: string; terms: SavingRuleTerms } }
  | { remove: { id: string } };

function mutate(change: RuleChange, requestId: string) {
  const context = { requestId };
  if ('add' in change)
    return apolloClient.mutate({
      mutation: CreateSavingRuleDocument,
      variables: { input: { ...change.add, requestId } },
      context,
    });
  if ('update' in change)
    return apolloClient.mutate({
      mutation: UpdateSavingRuleDocument,
      variables: { input: { ...change.update, requestId } },
      context,
    });
  return apolloClient.mutate({
    mutation: RemoveSavingRuleDocument,
    variables: { input: { ...change.remove, requestId } },
    context,
    update(cache, { data }) {
      if (data?.receipt) forget(cache, { __typename: 'SavingRule', id: data.receipt.ruleId });
    },
  });
}

/** An earlier go at a new rule may have given it another first day. */
type Changed = { nextRunDate?: string };

export const changeSavingRule: Submission<RuleChange, Changed> = {
  name: 'ChangeSavingRule',
  title: 'order.savingRule',
  tellsApart: {
    add: {
      toAccountId: true,
      terms: {
        fromAccountId: true,
        amount: true,
        frequency: true,
        // A new rule starts tomorrow unless the customer says otherwise.
        startDate: asFirstDay(dayAfter),
        endDate: true,
      },
    },
    update: true,
    remove: true,
  },
  changes: (change) => ('update' in change ? change.update.id : undefined),
  async send(change, requestId) {
    const { data } = await mutate(change, requestId);
    const receipt: { ruleId: string; rule?: { nextRunDate: string } | null } | undefined = data?.receipt;
    return receipt && done(receipt.rule ? { nextRunDate: receipt.rule.nextRunDate } : {});
  },
  refresh: refetchActivitiesAndBalances,
};

import { toHongKongDay } from '#/components/dates/hongKongTime';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { SavingRuleTerms } from '#/core/graphql/schema.generated';
import type { Submission } from '#/core/submission/Submission';
import { done } from '#/core/submission/Submission';
import { refetchActivitiesAndBalances } from '#/screens/accounts/data/refetchActivitiesAndBalances';
import { dayAfter } from '#/screens/accounts/goals/target/months';
import { CreateSavingRuleDocument, RemoveSavingRuleDocument, UpdateSavingRuleDocument } from './sweep.generated';

export type RuleChange =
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
  });
}

export const changeSavingRule: Submission<RuleChange, string> = {
  name: 'ChangeSavingRule',
  // A new rule starts tomorrow unless the customer says otherwise, which is another day after midnight.
  identify(change) {
    if (!('add' in change)) return change;
    const { toAccountId, terms } = change.add;
    const isFromTomorrow = terms.startDate === dayAfter(toHongKongDay());
    return { toAccountId, ...terms, startDate: isFromTomorrow ? undefined : terms.startDate };
  },
  async send(change, requestId) {
    const { data } = await mutate(change, requestId);
    return data?.receipt && done(data.receipt.ruleId);
  },
  refresh: refetchActivitiesAndBalances,
};

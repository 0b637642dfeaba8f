/*
 * Finds out whether a customer has goals and which one to suggest for a saving rule.
 */
import { AccountStatus } from '#/core/graphql/schema.generated';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { useSubAccountSavingRulesQuery } from '#/domain/payments/pulls/pullFunds.generated';

/** `accountWithoutRules` is the first open goal of a customer who saves into none by rule. */
export function useSubAccountsSavingRules() {
  // Cached goals may arrive while `loading` is still true. `accountsFetched` turns true after the
  // network has answered without error, so callers should check it before relying on the other
  // values.
  const { data, loading, error } = useSubAccountSavingRulesQuery({
    variables: { filter: { statuses: STATUSES_FOR_LISTING } },
    fetchPolicy: 'cache-and-network',
  });
  // Undefined before any data, which makes `userHasGoalAccount` undefined too, rather than false.
  const goals = data?.customer.subAccounts;
  const openGoal = goals?.find(({ status }) => status === AccountStatus.AccountStatusOpen);

  return {
    userHasGoalAccount: goals && goals.length > 0,
    accountWithoutRules: goals?.some(({ rules }) => rules.length > 0) ? undefined : openGoal,
    accountsFetched: !loading && !error,
  };
}

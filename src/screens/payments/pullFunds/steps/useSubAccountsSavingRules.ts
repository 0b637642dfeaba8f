import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { useSubAccountSavingRulesQuery } from '#/domain/payments/pulls/pullFunds.generated';

/** `accountWithoutRules` is the first goal of a customer who saves into none by rule. */
export function useSubAccountsSavingRules() {
  const { data, loading, error } = useSubAccountSavingRulesQuery({
    variables: { filter: { statuses: STATUSES_FOR_LISTING } },
    fetchPolicy: 'cache-and-network',
  });
  const goals = data?.customer.subAccounts;

  return {
    userHasGoalAccount: goals && goals.length > 0,
    accountWithoutRules: goals?.some(({ rules }) => rules.length > 0) ? undefined : goals?.[0],
    accountsFetched: !loading && !error,
  };
}

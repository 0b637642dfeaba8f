import { useSubAccountSavingRulesQuery } from '#/screens/payments/pullFunds/pullFunds.generated';
import { STATUSES_FOR_LISTING } from '#/store/deposits/accountRules';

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

/*
 * Fetches the customer's bonus interest accounts in the statuses meant for listing and pairs them
 * with their balances, unless the caller asks to skip the request.
 */
import { STATUSES_FOR_LISTING } from '#/store/deposits/accountRules';
import { getBonusInterestAccountsWithBalances } from './accountBalances';
import { useBonusInterestAccountsQuery } from './accountData.generated';

export function useBonusInterestAccounts({ skip = false }: { skip?: boolean } = {}) {
  const { data, loading, error, refetch } = useBonusInterestAccountsQuery({
    variables: { filter: { statuses: STATUSES_FOR_LISTING } },
    skip,
  });

  return {
    accounts: getBonusInterestAccountsWithBalances(data?.customer.bonusInterestAccounts),
    isLoading: loading,
    hasError: Boolean(error),
    refetch,
  };
}

import { useQueryState } from '#/core/graphql/useQueryState';
import { STATUSES_FOR_LISTING } from '../accountRules';
import { getBonusInterestAccountsWithBalances } from './accountBalances';
import { useBonusInterestAccountsQuery } from './accountData.generated';

export function useBonusInterestAccounts({ skip = false }: { skip?: boolean } = {}) {
  const { data, ...status } = useQueryState(
    useBonusInterestAccountsQuery({
      variables: { filter: { statuses: STATUSES_FOR_LISTING } },
      skip,
    }),
    ({ customer }) => customer.bonusInterestAccounts,
  );

  return {
    accounts: getBonusInterestAccountsWithBalances(data),
    ...status,
  };
}

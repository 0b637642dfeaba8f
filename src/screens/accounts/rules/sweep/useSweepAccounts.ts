import { AccountStatus } from '#/core/graphql/schema.generated';
import { sortGoals } from '#/screens/accounts/data/getSortedAccounts';
import type { DepositAccount } from '#/screens/accounts/data/useDepositAccounts';
import { ACCOUNTS_VARIABLES } from '#/screens/accounts/data/useDepositAccounts';
import { useAccountsQuery } from '#/store/deposits/accounts.generated';

/** The accounts that a saving rule can use, the main account first. They outlast a refresh that fails. */
export function useSweepAccounts() {
  const { data, previousData, loading, refetch } = useAccountsQuery({ variables: ACCOUNTS_VARIABLES });
  const { mainAccount, subAccounts = [] } = (data ?? previousData)?.customer ?? {};
  const goals = sortGoals(subAccounts).filter(({ status }) => status === AccountStatus.AccountStatusOpen);
  const accounts: DepositAccount[] | undefined = mainAccount ? [mainAccount, ...goals] : undefined;
  return { accounts, hasError: !accounts && !loading, refetch: () => refetch() };
}

import { AccountStatus } from '#/core/graphql/schema.generated';
import { useAccountsQuery } from '#/domain/accounts/accounts.generated';
import { sortGoals } from '#/domain/accounts/data/getSortedAccounts';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import { ACCOUNTS_VARIABLES } from '#/domain/accounts/data/useDepositAccounts';

/** The accounts that a saving rule can use, the main account first. They outlast a refresh that fails. */
export function useSweepAccounts() {
  const { data, previousData, loading, refetch } = useAccountsQuery({ variables: ACCOUNTS_VARIABLES });
  const { mainAccount, subAccounts = [] } = (data ?? previousData)?.customer ?? {};
  const goals = sortGoals(subAccounts).filter(({ status }) => status === AccountStatus.AccountStatusOpen);
  const accounts: DepositAccount[] | undefined = mainAccount ? [mainAccount, ...goals] : undefined;
  return { accounts, hasError: !accounts && !loading, refetch: () => refetch() };
}

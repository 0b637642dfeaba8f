import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import type { HubBalance } from './getForeignExchange';
import { ZUZUV_OVUV } from './getForeignExchange';

/** The balances of the main account and the locked ones. Absent until both are known, since they make one total. */
export function useHubBalances() {
  const deposits = useDepositAccounts({ fetchPolicy: 'cache-and-network', nextFetchPolicy: 'cache-first' });
  const locked = useZuzuvOvuvAccounts();
  const mainAccount = deposits.customer?.mainAccount;
  const lockedBalances = locked.zuzuvOvuvAccount?.currencyBalances
    .filter(({ balance }) => balance > 0)
    .map((balance) => ({ ...balance, accountId: locked.zuzuvOvuvAccountId, type: ZUZUV_OVUV }));
  const isKnown = mainAccount && !locked.isLoading && !locked.hasError;
  const currencyBalances: HubBalance[] | undefined = isKnown
    ? [...mainAccount.currencyBalances, ...(lockedBalances ?? [])]
    : undefined;

  return {
    currencyBalances,
    mainAccountId: mainAccount?.id ?? '',
    hasError: deposits.hasError || locked.hasError,
    refetch: () => Promise.all([deposits.refetch(), locked.refetch()]),
  };
}

export type HubBalances = ReturnType<typeof useHubBalances>;

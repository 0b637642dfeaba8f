import { apolloClient } from '#/core/graphql/apolloClient';
import { STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import { AccountsDocument } from '#/domain/accounts/accounts.generated';
import { getMainAccountWithBalances, getZuzuvOvuvAccountsWithBalances } from '#/domain/accounts/data/accountBalances';
import { ZuzuvOvuvAccountsDocument } from '#/domain/accounts/data/accountData.generated';
import { ACCOUNTS_VARIABLES, useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useZuzuvOvuvAccounts } from '#/domain/accounts/data/useZuzuvOvuvAccounts';
import type { HubBalance } from './getForeignExchange';
import { ZUZUV_OVUV } from './getForeignExchange';

type Account = { id: string; currencyBalances: readonly HubBalance[] };

const toHubBalances = (mainAccount: Account, locked?: Account): HubBalance[] => [
  ...mainAccount.currencyBalances,
  ...(locked?.currencyBalances ?? [])
    .filter(({ balance }) => balance > 0)
    .map((balance) => ({ ...balance, accountId: locked?.id, type: ZUZUV_OVUV })),
];

/** Those of the last answer, such as the home screen's. They may have changed since: they tell how many rows to expect. */
export function readLastHubBalances(): HubBalance[] | undefined {
  const accounts = apolloClient.readQuery({ query: AccountsDocument, variables: ACCOUNTS_VARIABLES });
  const locked = apolloClient.readQuery({
    query: ZuzuvOvuvAccountsDocument,
    variables: { filter: { statuses: STATUSES_FOR_LISTING } },
  });
  const mainAccount = getMainAccountWithBalances(accounts?.customer.mainAccount);
  return (
    mainAccount && toHubBalances(mainAccount, getZuzuvOvuvAccountsWithBalances(locked?.customer.zuzuvOvuvAccounts)?.[0])
  );
}

/** The balances of the main account and the locked ones. Absent until both are known, since they make one total. */
export function useHubBalances() {
  const deposits = useDepositAccounts({ fetchPolicy: 'cache-and-network', nextFetchPolicy: 'cache-first' });
  const locked = useZuzuvOvuvAccounts();
  const mainAccount = deposits.customer?.mainAccount;
  const currencyBalances =
    mainAccount && locked.isKnown ? toHubBalances(mainAccount, locked.zuzuvOvuvAccount) : undefined;

  return {
    currencyBalances,
    mainAccountId: mainAccount?.id ?? '',
    hasError: deposits.hasError || locked.hasError,
    refetch: () => Promise.all([deposits.refetch(), locked.refetch()]),
  };
}

export type HubBalances = ReturnType<typeof useHubBalances>;

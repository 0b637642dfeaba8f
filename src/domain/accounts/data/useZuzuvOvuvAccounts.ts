import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { STATUSES_FOR_LISTING } from '../accountRules';
import type { CurrencyBalanceFragment } from '../accounts.generated';
import { getZuzuvOvuvAccountsWithBalances } from './accountBalances';
import { useZuzuvOvuvAccountsQuery } from './accountData.generated';

export type ZuzuvOvuvBalance = {
  denomination: CurrencyCode;
  balance: number;
  hkdEquivBalance: number;
  interestEarnedCurrentMonth: number;
};

export function toZuzuvOvuvBalance(balance: CurrencyBalanceFragment): ZuzuvOvuvBalance {
  return {
    denomination: balance.currencyCode,
    balance: balance.balance,
    hkdEquivBalance: balance.balanceHkdEquivalent ?? 0,
    interestEarnedCurrentMonth: balance.interestEarnedCurrentMonth ?? 0,
  };
}

/** The customer's locked money, by currency. */
export function useZuzuvOvuvAccounts({ skip = false }: { skip?: boolean } = {}) {
  const { data, ...status } = useQueryState(
    useZuzuvOvuvAccountsQuery({
      variables: { filter: { statuses: STATUSES_FOR_LISTING } },
      fetchPolicy: 'network-only',
      skip,
    }),
    ({ customer }) => customer.zuzuvOvuvAccounts,
  );

  const zuzuvOvuvAccount = getZuzuvOvuvAccountsWithBalances(data)?.[0];
  const accounts: Partial<Record<CurrencyCode, ZuzuvOvuvBalance>> = Object.fromEntries(
    zuzuvOvuvAccount?.currencyBalances.map((balance) => [balance.currencyCode, toZuzuvOvuvBalance(balance)]) ?? [],
  );

  return {
    zuzuvOvuvAccount,
    zuzuvOvuvAccountId: zuzuvOvuvAccount?.id ?? '',
    accounts,
    /** They have been read, and a refresh that fails leaves them. */
    isKnown: data !== undefined,
    ...status,
  };
}

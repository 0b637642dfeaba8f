/*
 * Merges two queries into one list of accounts that can be shared, with one loading and error
 * state for both. The main account comes first, then the sub-accounts, then the investment cash
 * account.
 */
import '../texts';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useInvestmentCashAccountIdQuery } from '../dataSharing.generated';

export type ShareableAccount = { id: string; name: string; kind: 'main' | 'sub' | 'investmentCash' };

export function useShareableAccounts() {
  const t = useTranslation();
  const deposits = useDepositAccounts();
  const cash = useQueryState(
    useInvestmentCashAccountIdQuery({ fetchPolicy: 'no-cache' }),
    (data) => data.investmentBalanceV2?.tmAccountId,
  );

  const { customer } = deposits;
  // Without a customer the list starts empty, so it is complete only once both queries have
  // answered.
  const accounts: ShareableAccount[] = (customer ? [customer.mainAccount, ...customer.subAccounts] : []).map(
    (account) => ({
      id: account.id,
      name: getAccountName(t, account),
      kind: account.__typename === 'MainAccount' ? 'main' : 'sub',
    }),
  );
  // A customer without this account gets no row for it, and that is not an error.
  if (cash.data) accounts.push({ id: cash.data, name: t('common.iads.investmentCashAccount'), kind: 'investmentCash' });

  // The deposits' refetch is awaited but its result dropped, so the combined refetch gets a
  // promise without a value.
  return { accounts, ...combineQueries(cash, { ...deposits, refetch: async () => void (await deposits.refetch()) }) };
}

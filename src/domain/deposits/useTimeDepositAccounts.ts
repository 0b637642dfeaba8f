import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { TIME_DEPOSIT_STATUSES_FOR_LISTING } from '#/domain/accounts/accountRules';
import {
  type TimeDepositAccountFragment,
  useHkdEquivalentBalancesQuery,
  useTimeDepositAccountsV5Query,
} from './timeDeposits.generated';

export type TimeDepositAccount = TimeDepositAccountFragment & { hkdEquivalentPrincipalAmount?: number };

type Options = {
  statuses?: TimeDepositAccountStatus[];
  includeHkdEquivalent?: boolean;
  skip?: boolean;
  fetchPolicy?: WatchQueryFetchPolicy;
};

export function useTimeDepositAccounts({
  statuses = TIME_DEPOSIT_STATUSES_FOR_LISTING,
  includeHkdEquivalent = false,
  skip = false,
  fetchPolicy,
}: Options = {}) {
  const listing = useQueryState(
    useTimeDepositAccountsV5Query({ variables: { timeDepositsFilter: { statuses } }, skip, fetchPolicy }),
    (data) => data.customer?.timeDepositAccountsV5,
  );
  const equivalents = useQueryState(
    useHkdEquivalentBalancesQuery({ skip: skip || !includeHkdEquivalent }),
    (data) => data.customer?.aggregatedBalancesInHKD,
  );

  const accounts: readonly TimeDepositAccount[] | undefined = includeHkdEquivalent
    ? listing.data?.map((account) => ({
        ...account,
        hkdEquivalentPrincipalAmount: equivalents.data?.find(({ id }) => id === account.id)?.totalBalance,
      }))
    : listing.data;

  return { accounts, ...combineQueries(listing, equivalents) };
}

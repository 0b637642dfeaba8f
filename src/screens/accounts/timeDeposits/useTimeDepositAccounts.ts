/*
 * Loads the customer's time deposits and, on request, joins each with its principal in Hong Kong
 * dollars. The amounts come from a second query and are matched to the deposits by account id.
 * Loading, errors and refetching cover both queries, but fetchPolicy applies to the listing alone.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import { TIME_DEPOSIT_STATUSES_FOR_LISTING } from '#/store/deposits/accountRules';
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
  const listing = useTimeDepositAccountsV5Query({ variables: { timeDepositsFilter: { statuses } }, skip, fetchPolicy });
  const balances = useHkdEquivalentBalancesQuery({ skip: skip || !includeHkdEquivalent });

  const listed = listing.data?.customer?.timeDepositAccountsV5;
  const equivalents = balances.data?.customer?.aggregatedBalancesInHKD;
  // Stays undefined until the listing has data, which differs from an empty list. A deposit
  // without a matching balance is kept, with its amount undefined.
  const accounts: readonly TimeDepositAccount[] | undefined = includeHkdEquivalent
    ? listed?.map((account) => ({
        ...account,
        hkdEquivalentPrincipalAmount: equivalents?.find(({ id }) => id === account.id)?.totalBalance,
      }))
    : listed;

  // Without the equivalents the second entry is just false, which Promise.all passes through. If
  // either refetch rejects, so does this one.
  async function refetch() {
    await Promise.all([listing.refetch(), includeHkdEquivalent && balances.refetch()]);
  }

  return {
    accounts,
    isLoading: listing.loading || balances.loading,
    hasError: Boolean(listing.error) || (includeHkdEquivalent && Boolean(balances.error)),
    refetch,
  };
}

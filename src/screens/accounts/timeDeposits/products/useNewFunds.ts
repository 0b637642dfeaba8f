/*
 * Fetches the new-funds figures for the given currencies and turns the list into an object keyed
 * by currency.
 */
import type { WatchQueryFetchPolicy } from '@apollo/client';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useNewFundsByDenominationsQuery } from './products.generated';
import type { NewFunds } from './types';

type Options = { denominations: CurrencyCode[]; skip?: boolean; fetchPolicy?: WatchQueryFetchPolicy };

export function useNewFunds({ denominations, skip = false, fetchPolicy }: Options) {
  const { data, loading, error, refetch } = useNewFundsByDenominationsQuery({
    variables: { input: { denominations } },
    skip,
    fetchPolicy,
  });
  const entries = data?.customer?.newFundsByDenominations.map(
    ({ denomination, newFundsAmount, referenceBalanceAmount }) =>
      [denomination, { newFundsAmount, referenceBalanceAmount }] as const,
  );
  // Stays undefined until data arrives, so callers can tell that from an empty result, {}. If a
  // currency came twice, the later entry would win.
  const newFunds: NewFunds | undefined = entries && Object.fromEntries(entries);

  return { newFunds, isLoading: loading, hasError: Boolean(error), refetch };
}

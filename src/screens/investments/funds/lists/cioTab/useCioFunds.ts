/*
 * Queries the fund groups tagged as CIO funds for one currency and return period, then sorts and
 * enriches them for display. The customer flag and the caller's skip merge into one switch, which
 * holds back the query and also masks all that the hook returns.
 */
import { useMemo } from 'react';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { type CurrencyCode, type MutualFundReturnPeriod, MutualFundTag } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useMutualFundSearchQuery } from '../fundSearch.generated';
import { enrichCioFundGroups, sortCioFundGroups } from './cioFundGroups';

/**
 * Merges the flag's name into the shared interface, so that it is known as a key there.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    /** The funds that the bank's experts have picked. */
    invest_mutual_funds_cio_funds_trading: true;
  }
}

type Options = { currency: CurrencyCode; returnPeriod: MutualFundReturnPeriod; skip?: boolean };

export function useCioFunds({ currency, returnPeriod, skip = false }: Options) {
  const isOn = useIsCustomerFeatureFlagEnabled('invest_mutual_funds_cio_funds_trading');
  const isSkipped = skip || !isOn;
  const { data, isLoading, hasError, refetch } = useQueryState(
    useMutualFundSearchQuery({
      variables: { input: { currency, returnPeriod, tags: [MutualFundTag.CioFund] } },
      skip: isSkipped,
    }),
    ({ mutualFundSearchResults }) => mutualFundSearchResults.fundGroupList,
  );
  // Data from an earlier query may still be held when the switch turns, so it is dropped here and
  // the list becomes empty.
  const groups = isSkipped ? undefined : data;
  // The memo depends on the groups alone, so the list keeps its identity across renders until they
  // change.
  return {
    fundGroupList: useMemo(() => enrichCioFundGroups(sortCioFundGroups(groups ?? [])), [groups]),
    isLoading: !isSkipped && isLoading,
    hasError: !isSkipped && hasError,
    refetch: isSkipped ? () => Promise.resolve(null) : refetch,
  };
}

/*
 * Fetches a short list of top fund groups for one currency and order, and owns the filters that
 * narrow it. A filter change alters the query variables, and the result is then cut down and
 * rearranged for display.
 */
import { type CurrencyCode, type MutualFundSearchOrderBy, MutualFundTag } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useFilterStates } from '../filters';
import { useMutualFundSearchQuery } from '../fundSearch.generated';
import { keepHighest, showSortedClassFirst } from '../showSortedClassFirst';

/**
 * Asked of the server before keepHighest drops groups, so the list can end up with fewer than five
 * rows.
 */
const PREVIEW_SIZE = 5;

/** They have a tab of their own. */
export const CIO_FUND_EXCLUDED_TAGS = [MutualFundTag.CioFund];

export function useTopFunds(currency: CurrencyCode, orderBy: MutualFundSearchOrderBy) {
  const { assetClassFilter, returnPeriodFilter } = useFilterStates();
  const { data, isLoading, hasError, refetch } = useQueryState(
    useMutualFundSearchQuery({
      variables: {
        input: {
          currency,
          assetClass: assetClassFilter.value,
          returnPeriod: returnPeriodFilter.value,
          orderBy,
          pageSize: PREVIEW_SIZE,
          excludedTags: CIO_FUND_EXCLUDED_TAGS,
        },
      },
    }),
    ({ mutualFundSearchResults }) => mutualFundSearchResults.fundGroupList,
  );
  // Groups are dropped first, then each remaining one gets the fund that earned its place in
  // front. Missing data counts as an empty list.
  return {
    assetClassFilter,
    returnPeriodFilter,
    list: {
      data: showSortedClassFirst(keepHighest(data ?? [], orderBy), orderBy),
      isLoading,
      hasError,
      onPressErrorRetry: refetch,
    },
  };
}

/*
 * Fetches every holding at once and cuts the pages on the device, so turning a page sends no
 * request. The number of pages follows from the number of holdings.
 */
import { startTransition, useEffect } from 'react';
import { usePagination } from '#/components/hooks/usePagination';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useMutualFundHoldingListQuery } from '../../common/fundHoldingList.generated';

/** All holdings in one answer. */
export const DEFAULT_FUND_HOLDING_LIST_INPUT = { size: undefined, page: 0 };

export function useFundHoldings(pageSize = 10) {
  const pagination = usePagination();
  const { pageIndex, setPageIndex, setTotalPage } = pagination;
  const { data, isLoading, hasError, refetch } = useQueryState(
    useMutualFundHoldingListQuery({
      variables: { input: DEFAULT_FUND_HOLDING_LIST_INPUT },
      fetchPolicy: 'network-only',
    }),
    ({ mutualFundHoldingList }) => mutualFundHoldingList.fundHoldings,
  );
  const holdings = data ?? [];

  useEffect(() => {
    // With 25 holdings and 10 to a page this gives 3, and the last slice holds five. No holdings
    // give 0 pages.
    startTransition(() => setTotalPage(Math.ceil(holdings.length / pageSize)));
  }, [holdings.length, pageSize, setTotalPage]);
  useEffect(() => setPageIndex(0), [pageSize, setPageIndex]);

  return {
    ...pagination,
    data: holdings.slice(pageIndex * pageSize, (pageIndex + 1) * pageSize),
    count: holdings.length,
    isLoading,
    hasError,
    refetch,
    pageSize,
  };
}

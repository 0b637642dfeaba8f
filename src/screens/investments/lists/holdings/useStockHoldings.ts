import { usePagination } from '#/components/hooks/usePagination';
import { useQueryState } from '#/core/graphql/useQueryState';
import { type StockHoldingFragment, useStockHoldingsQuery } from './stockHoldings.generated';

const STOCK_HOLDINGS_PAGE_SIZE = 20;

const NONE: readonly StockHoldingFragment[] = [];

/** The customer's stocks and exchange-traded funds. A page that scrolls as a whole shows them page by page. */
export function useStockHoldings() {
  const { data, ...status } = useQueryState(useStockHoldingsQuery(), ({ stockHoldings }) =>
    stockHoldings.flatMap(({ holdings }) => holdings),
  );
  const holdings = data ?? NONE;
  const totalPage = Math.ceil(holdings.length / STOCK_HOLDINGS_PAGE_SIZE);
  const pagination = usePagination();
  if (pagination.totalPage !== totalPage) pagination.setTotalPage(totalPage);

  return {
    holdings,
    shownHoldings: holdings.slice(0, (pagination.pageIndex + 1) * STOCK_HOLDINGS_PAGE_SIZE),
    hasMore: pagination.pageIndex + 1 < totalPage,
    showMore: () => pagination.setPageIndex(pagination.pageIndex + 1),
    ...status,
  };
}

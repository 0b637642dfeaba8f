/*
 * Builds the paged stock and ETF listings from one pattern. The filter becomes a query input, the
 * query result goes to `usePagedList`, and three callbacks tell that hook where the rows are,
 * which variables fetch the next page and how to join two results. The two hooks differ in their
 * query and in the field that holds the rows.
 */
import { usePagedList } from '#/components/pagedList/usePagedList';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useEtfExploreSearchQuery, useStockExploreSearchQuery } from '../explore.generated';
import { type EtfFilterState, LISTING_PAGE_SIZE, type StockFilterState } from '../filters/filterStates';
import { toSearchFilter } from '../filters/toSearchFilter';

/** The variables of the page after so many rows, if there is one. */
const pageAfter = <Input extends object>(input: Input, shown: number, totalCount: number) =>
  shown < totalCount ? { input: { ...input, page: Math.floor(shown / LISTING_PAGE_SIZE) } } : undefined;

/** The prices of a listing are those of its opening. */
const FRESH = { fetchPolicy: 'network-only' } as const;

export function usePagedStocks(exchangeCountryCode: InvestmentExchangeCountryCode, filter: StockFilterState) {
  const input = { exchangeCountryCode, ...toSearchFilter(filter), size: LISTING_PAGE_SIZE };
  return usePagedList(useStockExploreSearchQuery({ variables: { input }, ...FRESH }), {
    getItems: ({ investmentStockExplore }) => investmentStockExplore.stocks,
    // Pages count from zero. Were the page size 20, 20 rows shown of 45 would ask for page 1 and
    // 40 for page 2; at 45 the result is undefined and paging ends.
    getNextPage: ({ investmentStockExplore: { stocks, totalCount } }) => pageAfter(input, stocks.length, totalCount),
    // The new page adds its rows at the end; `totalCount` and the other fields stay those of the
    // result already shown.
    append: ({ investmentStockExplore: shown }, { investmentStockExplore: page }) => ({
      investmentStockExplore: { ...shown, stocks: [...shown.stocks, ...page.stocks] },
    }),
  });
}

export function usePagedEtfs(exchangeCountryCode: InvestmentExchangeCountryCode, filter: EtfFilterState) {
  const input = { exchangeCountryCode, ...toSearchFilter(filter), size: LISTING_PAGE_SIZE };
  return usePagedList(useEtfExploreSearchQuery({ variables: { input }, ...FRESH }), {
    getItems: ({ investmentEtfExplore }) => investmentEtfExplore.etfs,
    getNextPage: ({ investmentEtfExplore: { etfs, totalCount } }) => pageAfter(input, etfs.length, totalCount),
    append: ({ investmentEtfExplore: shown }, { investmentEtfExplore: page }) => ({
      investmentEtfExplore: { ...shown, etfs: [...shown.etfs, ...page.etfs] },
    }),
  });
}

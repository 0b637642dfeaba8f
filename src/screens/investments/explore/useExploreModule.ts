/*
 * Fetches a short, ordered list for one market, of stocks or of ETFs. Both hooks ask for the same
 * number of items and return the same shape, so one kind of list can show either.
 */
import type {
  InvestmentEtfExploreOrderBy,
  InvestmentExchangeCountryCode,
  InvestmentStockExploreOrderBy,
} from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useEtfExploreSearchQuery, useStockExploreSearchQuery } from './explore.generated';
import { STOCK_MODULE_SIZE_COUNT } from './modules/HorizontalCardStockListModule';

/**
 * Apollo gives what is cached at once and still asks the server.
 */
const FRESH = { fetchPolicy: 'cache-and-network' } as const;

/** The first few of a market's stocks by one measure. */
export function useStockModule(
  exchangeCountryCode: InvestmentExchangeCountryCode,
  orderBy: InvestmentStockExploreOrderBy,
) {
  const input = { exchangeCountryCode, orderBy, size: STOCK_MODULE_SIZE_COUNT };
  const query = useStockExploreSearchQuery({ variables: { input }, ...FRESH });
  const { data, isLoading, ...status } = useQueryState(query, (found) => found.investmentStockExplore.stocks);
  // Loading counts only while there is nothing to show, so a refresh behind a cached list does not
  // bring the loading state back.
  return { stocks: data, isLoading: isLoading && !data, ...status };
}

/**
 * The ETFs also go out under the name stocks, which keeps the result interchangeable with that of
 * useStockModule.
 */
export function useEtfModule(exchangeCountryCode: InvestmentExchangeCountryCode, orderBy: InvestmentEtfExploreOrderBy) {
  const input = { exchangeCountryCode, orderBy, size: STOCK_MODULE_SIZE_COUNT };
  const query = useEtfExploreSearchQuery({ variables: { input }, ...FRESH });
  const { data, isLoading, ...status } = useQueryState(query, (found) => found.investmentEtfExplore.etfs);
  return { stocks: data, isLoading: isLoading && !data, ...status };
}

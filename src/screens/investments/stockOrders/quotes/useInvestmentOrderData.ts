import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import {
  type GetInvestmentStockInfoQuery,
  type GetInvestmentStockQuotesV2Query,
  useGetInvestmentStockInfoQuery,
  useGetInvestmentStockQuotesV2Query,
} from '../../product/quotes/quotes.generated';

export type OrderStockInfo = GetInvestmentStockInfoQuery['stockInfo'];
export type OrderStockQuotes = GetInvestmentStockQuotesV2Query['stockQuotesV2'];

const POLL_INTERVAL = 15_000;

/** What an order form needs to know of a stock. Each visit reads the price afresh. */
export function useInvestmentOrderData({ ric, skip = false }: { ric: string; skip?: boolean }) {
  const supportedLanguage = useInvestmentLocale();
  const quotes = useGetInvestmentStockQuotesV2Query({
    variables: { input: { ric, supportedLanguage } },
    fetchPolicy: 'no-cache',
    skip,
  });
  const info = useGetInvestmentStockInfoQuery({ variables: { input: { ric } }, fetchPolicy: 'network-only', skip });
  usePollWhileShown(quotes.refetch, POLL_INTERVAL, { skip });

  // In another language they are read anew. The form stays meanwhile, with what the customer has entered.
  const latestQuotes = (quotes.data ?? quotes.previousData)?.stockQuotesV2;

  const [infoError, quotesError] = [Boolean(info.error), Boolean(quotes.error)];
  return {
    quotes: latestQuotes?.ric === ric ? latestQuotes : undefined,
    info: info.data?.stockInfo,
    loading: quotes.loading || info.loading,
    infoError,
    quotesError,
    hasError: infoError || quotesError,
    infoRefetch: info.refetch,
    quotesRefetch: quotes.refetch,
  };
}

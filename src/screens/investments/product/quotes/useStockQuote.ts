import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import { useGetInvestmentStockInfoQuery, useGetInvestmentStockQuotesV2Query } from './quotes.generated';

const POLL_INTERVAL = 10_000;

/** What does not change with the price. */
export const useStockInfo = (ric: string) =>
  useQueryState(useGetInvestmentStockInfoQuery({ variables: { input: { ric } } }), (data) => data.stockInfo);

/** The price of this moment. It is read again while the screen shows. */
export function useStockQuote(ric: string) {
  const supportedLanguage = useInvestmentLocale();
  const quote = useQueryState(
    useGetInvestmentStockQuotesV2Query({
      variables: { input: { ric, supportedLanguage } },
      fetchPolicy: 'cache-and-network',
      nextFetchPolicy: 'cache-first',
    }),
    (data) => data.stockQuotesV2,
  );
  usePollWhileShown(quote.refetch, POLL_INTERVAL);
  return quote;
}

/*
 * Loads the stocks that can be transferred, for Hong Kong and the US at once, and joins the two
 * queries into one state for the screen. The same query can also be run outside React through
 * readTransferableStocks.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentExchangeCountryCode, type InvestmentSupportedLanguage } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import { TransferableStocksDocument, useTransferableStocksQuery } from './transferOut.generated';

function useStocksOf(exchangeCountryCode: InvestmentExchangeCountryCode) {
  const supportedLanguage = useInvestmentLocale();
  // Asks the server whenever a component mounts with it, as holdings change with sales; the answer
  // is still written to the cache.
  const query = useTransferableStocksQuery({
    variables: { exchangeCountryCode, supportedLanguage },
    fetchPolicy: 'network-only',
  });
  return useQueryState(query, ({ transferableStocks }) => transferableStocks);
}

/** Past the cache, where the screen finds them too. */
export async function readTransferableStocks(
  exchangeCountryCode: InvestmentExchangeCountryCode,
  supportedLanguage: InvestmentSupportedLanguage,
) {
  const { data } = await apolloClient.query({
    query: TransferableStocksDocument,
    variables: { exchangeCountryCode, supportedLanguage },
    fetchPolicy: 'network-only',
  });
  return data?.transferableStocks;
}

export function useTransferableStocks() {
  const hongKong = useStocksOf(InvestmentExchangeCountryCode.Hk);
  const unitedStates = useStocksOf(InvestmentExchangeCountryCode.Us);

  // The stocks stay undefined until both markets have answered, so a caller never sees one without
  // the other. A market with no stocks gives an empty array, which is truthy and counts as an
  // answer.
  return {
    ...combineQueries(hongKong, unitedStates),
    stocks:
      hongKong.data && unitedStates.data
        ? {
            [InvestmentExchangeCountryCode.Hk]: hongKong.data,
            [InvestmentExchangeCountryCode.Us]: unitedStates.data,
          }
        : undefined,
  };
}

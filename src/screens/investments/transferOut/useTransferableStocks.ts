import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import { useTransferableStocksQuery } from './transferOut.generated';

function useStocksOf(exchangeCountryCode: InvestmentExchangeCountryCode) {
  const supportedLanguage = useInvestmentLocale();
  const query = useTransferableStocksQuery({
    variables: { exchangeCountryCode, supportedLanguage },
    fetchPolicy: 'network-only',
  });
  return useQueryState(query, ({ transferableStocks }) => transferableStocks);
}

export function useTransferableStocks() {
  const hongKong = useStocksOf(InvestmentExchangeCountryCode.Hk);
  const unitedStates = useStocksOf(InvestmentExchangeCountryCode.Us);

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

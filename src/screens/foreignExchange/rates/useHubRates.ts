import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTypedSelector } from '#/core/state/hooks';
import {
  useForeignExchangeSupportedCurrencies,
  useSupportedCurrenciesStatus,
} from '#/domain/fx/exchange/useForeignExchangeSupportedCurrencies';
import { useFxRatesFromTimestamp, useHistoricalFxRates } from './useHistoricalFxRates';

export function useSavedRates() {
  const savedRates = useTypedSelector((state) => state.deposits.savedRates);
  const rates = useHistoricalFxRates({
    currencyPairs: savedRates,
    fromTimestamp: useFxRatesFromTimestamp(),
    skip: !savedRates?.length,
    fetchPolicy: 'cache-and-network',
  });
  return { savedRates, ...rates };
}

/** Of each currency against the Hong Kong dollar. */
export function useExchangeRates() {
  const currencies = useSupportedCurrenciesStatus();
  const currencyPairs = useForeignExchangeSupportedCurrencies()
    .filter((currency) => currency !== CurrencyCode.HKD)
    .map((buyCurrency) => ({ buyCurrency, sellCurrency: CurrencyCode.HKD }));
  const isEmpty = currencyPairs.length === 0;
  const rates = useHistoricalFxRates({
    currencyPairs,
    fromTimestamp: useFxRatesFromTimestamp(),
    skip: isEmpty,
    fetchPolicy: 'cache-and-network',
  });
  return {
    ...rates,
    /** The customer may exchange nothing. */
    isEmpty: isEmpty && currencies.data !== undefined,
    hasError: rates.hasError || currencies.hasError,
    refetch: currencies.data ? rates.refetch : currencies.refetch,
  };
}

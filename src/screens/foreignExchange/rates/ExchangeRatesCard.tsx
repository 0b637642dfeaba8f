import './texts';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useForeignExchangeSupportedCurrencies } from '#/domain/fx/exchange/useForeignExchangeSupportedCurrencies';
import { CurrencyRatesList, CurrencyRatesLoading } from './CurrencyRatesList';
import { useFxRatesFromTimestamp, useHistoricalFxRates } from './useHistoricalFxRates';
export function ExchangeRatesCard() {
  const t = useTranslation();
  const currencyPairs = useForeignExchangeSupportedCurrencies()
    .filter((currency) => currency !== CurrencyCode.HKD)
    .map((buyCurrency) => ({ buyCurrency, sellCurrency: CurrencyCode.HKD }));
  const isEmpty = currencyPairs.length === 0;
  const { historicalRates, hasError, refetch } = useHistoricalFxRates({
    currencyPairs,
    fromTimestamp: useFxRatesFromTimestamp(),
    skip: isEmpty,
    fetchPolicy: 'cache-and-network',
  });
  if (isEmpty) return null;

  return (
    <ListingCard title={t('accounts.fx.rates.title')}>
      {historicalRates && <CurrencyRatesList historicalRates={historicalRates} showExchangeButton />}
      {!historicalRates && (hasError ? <ErrorBlock onRetryPress={refetch} /> : <CurrencyRatesLoading />)}
    </ListingCard>
  );
}

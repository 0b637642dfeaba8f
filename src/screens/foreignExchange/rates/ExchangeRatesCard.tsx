/*
 * Wraps the exchange rates in a titled card and picks what to show in it. Rates that are already
 * there win over an error, so a failed refetch does not take them away; without rates it is the
 * error with a retry, or else the skeleton.
 */
import './texts';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { CurrencyRatesList, CurrencyRatesLoading } from './CurrencyRatesList';
import type { useExchangeRates } from './useHubRates';

type Props = Pick<ReturnType<typeof useExchangeRates>, 'isEmpty' | 'historicalRates' | 'hasError' | 'refetch'>;

export function ExchangeRatesCard({ isEmpty, historicalRates, hasError, refetch }: Props) {
  const t = useTranslation();
  // Leaves out the whole card, title included.
  if (isEmpty) return null;

  return (
    <ListingCard title={t('accounts.fx.rates.title')}>
      {historicalRates && <CurrencyRatesList historicalRates={historicalRates} showExchangeButton />}
      {!historicalRates &&
        (hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <CurrencyRatesLoading />)}
    </ListingCard>
  );
}

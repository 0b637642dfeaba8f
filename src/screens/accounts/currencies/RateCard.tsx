/*
 * Shows a currency's reference rate against HKD, the time of that rate, and a button that leads to
 * its trend. The card is laid out from the first render with a placeholder quote that can't be
 * seen, so the real rate appears without moving the page. If loading ends with no rate, the card
 * goes away altogether.
 */
import '#/domain/accounts/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useReferenceRateQuery } from '#/domain/fx/exchange/currencies.generated';
import { CurrencyRate } from '#/domain/fx/rates/CurrencyRate';

/** Stands unseen in the room of a rate that is still awaited. */
const AWAITED = { rate: 1, timestamp: '2027-01-01T04:00:00Z' };

export function RateCard({ currency: buyCurrency }: { currency: CurrencyCode }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const sellCurrency = CurrencyCode.HKD;
  // Cached data is shown at once while a request goes out for a newer rate, so `loading` can be
  // true with `data` already there.
  const { data, loading } = useReferenceRateQuery({
    variables: { currency: buyCurrency },
    fetchPolicy: 'cache-and-network',
  });
  const known = data?.referenceRate;
  // A known rate is used even during a refresh, the placeholder stands in while the first answer
  // is awaited, and undefined means that loading ended without a rate.
  const quote = known ?? (loading ? AWAITED : undefined);
  if (!quote) return null;

  const openTrend = () =>
    NavigationService.navigateWithParams(Routes.ForeignExchangeRateDetail, {
      initSellCurrency: sellCurrency,
      initBuyCurrency: buyCurrency,
      showExchangeButton: true,
    });

  // The placeholder's figures are not a real quote, so until a rate is known the card is
  // transparent, hidden from screen readers and closed to touches, and its button is disabled.
  return (
    <View aria-hidden={!known} style={!known && styles.awaited}>
      <ListingCard title={t('accounts.fx.rateCard.title')}>
        <View style={styles.body}>
          <CurrencyRate buyCurrency={buyCurrency} sellCurrency={sellCurrency} rate={quote.rate} />
          <Text type="Label2LightGrey700" textAlign="center" mt="S" mb="M">
            {t('accounts.general.rates.info', { time: dates.getLocalisedFormat('timeDayMonth', quote.timestamp) })}
          </Text>
          <View style={styles.button}>
            <Button
              type="secondary"
              size="SM"
              label={t('accounts.fx.rateCard.viewTrend')}
              isDisabled={!known}
              onPress={openTrend}
            />
          </View>
        </View>
      </ListingCard>
    </View>
  );
}

const styles = StyleSheet.create({
  awaited: { opacity: 0, pointerEvents: 'none' },
  body: { paddingVertical: Spacings.M },
  button: { alignSelf: 'center' },
});

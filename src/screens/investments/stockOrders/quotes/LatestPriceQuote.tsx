/*
 * Shows the latest price of a stock with its currency, a refresh button, the time of the last
 * update and the source of the data. It keeps no price itself: everything comes in as props, and a
 * press on refresh goes back to the parent through onPressRefresh. The disclaimer and its drawer
 * come from useRefinitivDisclaimer.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatStockPriceAmount } from '#/domain/investments/instruments/markets';
import { useRefinitivDisclaimer } from './useRefinitivDisclaimer';

type Props = {
  price: number;
  /**
   * Shown as it stands, in a text of its own beside the price.
   */
  currency: string;
  /** An instant, or an empty text when it is not known. */
  lastUpdateTime: string;
  onPressRefresh: () => void;
  /**
   * Handed on with the price, since the formatting of the amount can depend on the exchange.
   */
  exchangeCountryCode?: InvestmentExchangeCountryCode | null;
};

export function LatestPriceQuote({ price, currency, lastUpdateTime, onPressRefresh, exchangeCountryCode }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Both parts have to be rendered: the link sits in the disclaimer, but the drawer it opens is
  // the modal.
  const { disclaimer, modal } = useRefinitivDisclaimer();

  // An empty lastUpdateTime is falsy, so its line is left out and the date formatter never gets an
  // empty text.
  return (
    <View style={styles.block}>
      <View style={styles.price}>
        <Text type="Label1LightGrey700">{t('investments.order.latestPrice')}</Text>
        <Text type="H3BoldBlack" hasTabularFigures>
          {formatStockPriceAmount({ exchangeCountryCode, amount: price })}
        </Text>
        <Text type="Label1LightGrey700">{currency}</Text>
        <IconButton
          icon="refresh"
          size={Spacings.ML}
          aria-label={t('investments.order.latestPrice.refresh')}
          onPress={onPressRefresh}
        />
      </View>
      {lastUpdateTime ? (
        <Text type="Label2LightGrey700" textAlign="center">
          {t('investments.order.latestPrice.updated', {
            time: dates.getLocalisedFormat('timeDayMonth', lastUpdateTime),
          })}
        </Text>
      ) : null}
      {disclaimer}
      {modal}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingHorizontal: Spacings.L },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: Spacings.S },
});

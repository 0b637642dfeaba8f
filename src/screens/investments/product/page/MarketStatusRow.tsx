/*
 * Shows the time of the last trade next to a pill with the state of the market. The pill's text
 * comes from the status, except for shares that are not listed yet, which arrive as suspended.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { InvestmentMarketStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { GetInvestmentStockQuotesV2Query } from '../quotes/quotes.generated';

/**
 * `as const` keeps each text key as a literal type, so that it can be checked as a key and not
 * just as a string.
 */
const STATUS_TEXTS = {
  [InvestmentMarketStatus.Open]: 'investments.stockDetails.marketStatus.open',
  [InvestmentMarketStatus.Closed]: 'investments.stockDetails.marketStatus.closed',
  [InvestmentMarketStatus.Suspended]: 'investments.stockDetails.marketStatus.suspended',
} as const;

type Quote = Pick<
  GetInvestmentStockQuotesV2Query['stockQuotesV2'],
  'lastTradeDateTime' | 'marketStatus' | 'listingDate'
>;

/** How old the price is, and whether it can still move today. */
export function MarketStatusRow({ lastTradeDateTime, marketStatus, listingDate }: Quote) {
  const t = useTranslation();
  // New shares have no such date before their first day on the market.
  const isNotListed = marketStatus === InvestmentMarketStatus.Suspended && !listingDate;
  const dates = useDayjsi18n();
  // Without a last trade only the pill is left. Its look depends on Open alone: closed, suspended
  // and not listed share the other one. Suspended shares that do have a listing date keep the text
  // for suspended.
  return (
    <View style={styles.row}>
      {lastTradeDateTime && (
        <Text type="Label2LightGrey700">
          {t('investments.stockDetails.updatedAt', {
            time: dates.getLocalisedFormat('timeDayMonthYear', lastTradeDateTime),
          })}
        </Text>
      )}
      <Pill
        type={marketStatus === InvestmentMarketStatus.Open ? PillType.FREQUENCY : PillType.SUPPORTING}
        text={t(isNotListed ? 'investments.stockDetails.marketStatus.notListed' : STATUS_TEXTS[marketStatus])}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.S },
});

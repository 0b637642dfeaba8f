/*
 * Lays out one stock row, with the title, name and optional signals in one column and the price
 * with one change figure in the other. The figures may arrive as numbers, texts or nothing, so
 * they are first turned into numbers or undefined. The price then helps to set the decimal places,
 * which the net change shares.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/components/numbers/money';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { mapTradingCurrencyToCountry } from '#/domain/investments/instruments/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';
import { TradingSignalSimplified } from '../signals/TradingSignalSimplified';
import { useListedStockName } from './listedStock';
import type { StockQuoteFields } from './StockQuoteFields';
import { StatDisplayOption } from './statDisplay';

type Props = StockQuoteFields & {
  selectedStat?: StatDisplayOption;
  isTechnicalSummaryEnabled?: boolean;
  /**
   * A minimum, so a longer price can still widen its column.
   */
  figuresWidth?: number;
};

/**
 * Number() alone would turn null and '' into 0 and show a missing price as zero. Here '12.50'
 * becomes 12.5, 0 stays 0, and a missing figure becomes undefined, which the price line shows as
 * dashes.
 */
const numberOf = (figure: number | string | null | undefined) =>
  figure === null || figure === undefined || figure === '' ? undefined : Number(figure);

/** The content of a row in a list of stocks: name and signals on one side, price and change on the other. */
export function InvestmentStockListItemView({
  ric,
  stockNameEn,
  stockNameZhHk,
  currency,
  technicalSummary,
  selectedStat = StatDisplayOption.PERCENTAGE_CHANGE,
  isTechnicalSummaryEnabled,
  figuresWidth,
  ...figures
}: Props) {
  const getName = useListedStockName();
  const price = numberOf(figures.price);
  const netChange = numberOf(figures.netChange);
  const percentageChange = numberOf(figures.percentageChange);
  // The decimal places depend on the currency's market and on the price. Without a price, 0 stands
  // in, so that a net change can still be formatted.
  const decimalPlaces = getInvestmentPriceSupportedDecimalPlaces(mapTradingCurrencyToCountry(currency), price ?? 0);

  return (
    <View style={styles.row}>
      <View style={styles.names}>
        <Text type="Label1MediumBlack" numberOfLines={1}>
          {formatStockTitle(ric)}
        </Text>
        <Text type="Label2LightGrey700" numberOfLines={1}>
          {getName({ stockNameEn, stockNameZhHk })}
        </Text>
        {isTechnicalSummaryEnabled && <TradingSignalSimplified technicalSummary={technicalSummary} />}
      </View>
      <View style={[styles.figures, { minWidth: figuresWidth }]}>
        <Text type="Label1MediumBlack" hasTabularFigures>
          {price === undefined ? '--' : formatCurrency(price, currency ?? undefined, undefined, decimalPlaces)}
        </Text>
        {selectedStat === StatDisplayOption.NET_CHANGE ? (
          <DeltaLabel delta={netChange} amountDecimalPlaces={decimalPlaces} fontType="Label2MediumGrey700" />
        ) : (
          <DeltaLabel deltaPercentage={percentageChange} fontType="Label2MediumGrey700" />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M },
  names: { flex: 1, gap: Spacings.XXS },
  figures: { alignItems: 'flex-end', gap: Spacings.XXS },
});

import { Pressable, StyleSheet, View } from 'react-native';
import { formatCurrency } from '#/components/numbers/money';
import { ListItemPressedOverlay } from '#/components/pressableCard/ListItemPressedOverlay';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DeltaLabel } from '../../common/DeltaLabel';
import { mapTradingCurrencyToCountry } from '../../common/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '../../common/priceDecimalPlaces';
import { formatStockTitle } from '../../common/stockTitles';
import type { StockRowFragment } from '../explore.generated';
import { LogoCircle } from '../LogoCircle';

type Props = StockRowFragment & { onPress: () => void };

export function InvestmentStockListItemDeprecated({
  ric,
  ticker,
  stockNameEn,
  stockNameZhHk,
  currency,
  price,
  percentageChange,
  onPress,
}: Props) {
  const isChinese = useLocale() === SupportedLanguages.ZhHant;
  const decimalPlaces = getInvestmentPriceSupportedDecimalPlaces(mapTradingCurrencyToCountry(currency), price);

  return (
    <Pressable role="button" onPress={onPress}>
      {({ pressed }) => (
        <>
          {pressed && <ListItemPressedOverlay />}
          <View style={styles.row}>
            <LogoCircle ticker={ticker} />
            <View style={styles.names}>
              <Text type="Label1MediumBlack">{formatStockTitle(ric)}</Text>
              <Text type="Label2LightGrey700" numberOfLines={1}>
                {(isChinese ? stockNameZhHk : stockNameEn) ?? ''}
              </Text>
            </View>
            <View style={styles.figures}>
              <Text type="Label1MediumBlack" hasTabularFigures>
                {formatCurrency(price, currency, undefined, decimalPlaces)}
              </Text>
              <DeltaLabel deltaPercentage={percentageChange ?? undefined} fontType="Label2MediumGrey700" />
            </View>
          </View>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
  },
  names: { flex: 1 },
  figures: { alignItems: 'flex-end', justifyContent: 'space-between', minHeight: 40 },
});

/*
 * Draws one holding of a basket, with its title, name and weight on the left and its price and
 * change on the right. A hook turns the raw holding into a display name, a currency and a number,
 * while the row still reads the raw price to tell a missing one from zero. A holding that cannot
 * be ordered keeps its row, with a note in place of its weight.
 */
import '#/domain/investments/baskets/texts';
import '#/domain/investments/texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { formatPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ORDER_CURRENCY } from '#/domain/investments/baskets/constants';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';
import type { BasketTemplate } from '../common/useBasketTemplates';
import { useAssetBasketHoldingsListItem } from './useAssetBasketHoldingsListItem';

export function BasketAssetRow({ holding }: { holding: BasketTemplate['holdings'][number] }) {
  const t = useTranslation();
  // stockPrice is 0 when the price is missing, so the choice below between an amount and the
  // unknown text goes by holding.price.
  const { stockName, tradingCurrency, stockPrice, stockPriceDecimalPlaces } = useAssetBasketHoldingsListItem(holding);
  // The price is text, so '0' counts as a price while null does not. A priced holding in another
  // currency still shows its amount, but gets the note.
  const isOrderable = Boolean(holding.price) && holding.currency === ORDER_CURRENCY;

  // A percentageChange of 0 gets its label; null leaves it out.
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <Text type="BodyMediumBlack">{formatStockTitle(holding.ric)}</Text>
        {stockName ? <Text type="Label2LightGrey700">{stockName}</Text> : null}
        <Text type="Label2LightGrey700">
          {isOrderable
            ? t('investments.assetBasket.basketDetails.weight', {
                percentage: formatPercentage(holding.allocationPercentage, 0),
              })
            : t('investments.assetBasket.basketDetails.notOrderable')}
        </Text>
      </View>
      <View style={styles.right}>
        <Text type="BodyMediumBlack" hasTabularFigures>
          {holding.price
            ? amountWithCurrency(stockPrice, tradingCurrency, stockPriceDecimalPlaces)
            : t('investments.unknown')}
        </Text>
        {holding.percentageChange === null ? null : <DeltaLabel deltaPercentage={holding.percentageChange} />}
      </View>
    </View>
  );
}

/**
 * flex: 1 gives the left column the width that the price leaves, so a long stock name wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M, paddingVertical: Spacings.SM },
  left: { flex: 1, gap: Spacings.XXS },
  right: { alignItems: 'flex-end', gap: Spacings.XXS },
});

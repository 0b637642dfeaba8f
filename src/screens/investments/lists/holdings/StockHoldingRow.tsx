/*
 * Draws one holding as a pressable row: title, name and number of shares on the left, market value
 * and unrealised gain or loss on the right. It keeps no state, and leaves the navigation to the
 * caller's `onPress`.
 */
import './texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { ListItemPressedOverlay } from '#/components/pressableCard/ListItemPressedOverlay';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { DeltaLabel } from '../../common/DeltaLabel';
import { useListedStockName } from '../rows/listedStock';
import type { StockHoldingFragment } from './stockHoldings.generated';

/**
 * Further decimals of a fractional holding are not shown.
 */
const MAX_SHARE_DECIMALS = 4;

/**
 * Shows as many decimals as the quantity has, up to the limit: 10 has no part after the point and
 * gives 0, 1.5 gives 1, and 0.123456 has six and gives 4.
 */
const countDecimals = (quantity: number) => Math.min(MAX_SHARE_DECIMALS, (String(quantity).split('.')[1] ?? '').length);

/**
 * The value appears in the holding's own currency, whereas section headers are summed from
 * `marketValueHkd`. Rows in another currency therefore do not visibly add up to the amount above
 * them.
 */
export function StockHoldingRow({ holding, onPress }: { holding: StockHoldingFragment; onPress: () => void }) {
  const t = useTranslation();
  const getName = useListedStockName();
  const { ric, sharesQuantity, totalMarketValue, currency } = holding;

  return (
    <Pressable role="button" onPress={onPress}>
      {({ pressed }) => (
        <>
          {pressed && <ListItemPressedOverlay />}
          <View style={styles.row}>
            <View style={styles.names}>
              <Text type="Label1MediumBlack">{formatStockTitle(ric)}</Text>
              <Text type="Label2LightGrey700" numberOfLines={1}>
                {getName(holding)}
              </Text>
              <Text type="Label2LightGrey700">
                {t('investments.stockHoldings.shares', {
                  quantity: formatDecimal(sharesQuantity, countDecimals(sharesQuantity)),
                  unit: getShareUnit(t, sharesQuantity),
                })}
              </Text>
            </View>
            <View style={styles.figures}>
              <Text type="Label1MediumBlack" hasTabularFigures>
                {amountWithCurrency(totalMarketValue, currency)}
              </Text>
              <DeltaLabel deltaPercentage={holding.unrealizedPnlPercentage} fontType="Label2MediumGrey700" />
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
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
  },
  names: { flex: 1, gap: Spacings.XXS },
  figures: { alignItems: 'flex-end', gap: Spacings.XXS },
});

/*
 * Draws one stock of the order form: an optional remove button, the stock's title with a line
 * below it, and the field for its percentage. The amount and the estimated shares are worked out
 * anew on each render from the order amount, the percentage and the price. The row keeps no state
 * of its own; edits go up to the parent, which sends back a changed asset.
 */
import '#/domain/investments/baskets/texts';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { NumericInput } from '#/designKit/numericInput/NumericInput';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  MIN_ORDER_AMOUNT_PER_ASSET,
  ORDER_AMOUNT_DECIMALS,
  ORDER_CURRENCY,
} from '#/domain/investments/baskets/constants';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { US_FRACTIONAL_SHARES_AMOUNT_DECIMAL_PLACES } from '#/domain/investments/orders/tradingConstants';
import { type AssetBasketAllocatedAsset, calculateAllocatedAmount, calculateEstimatedSharesValue } from './allocations';

type Props = {
  asset: AssetBasketAllocatedAsset;
  orderAmount: number;
  /**
   * Decided by the parent. When true, the minimum amount takes the place of the amount and shares.
   */
  isBelowMinimum: boolean;
  /**
   * An emptied field is reported as 0. The other way round, a percentage of 0 is passed to the
   * field as undefined, so the placeholder shows instead of a zero.
   */
  onChangePercentage: (percentage: number) => void;
  /** Missing for the last stock of the basket. */
  onRemove?: () => void;
};

export function AssetBasketAllocationInputItem({
  asset,
  orderAmount,
  isBelowMinimum,
  onChangePercentage,
  onRemove,
}: Props) {
  const t = useTranslation();
  // Both versions of the line carry this id, and the field names it as its message. The link
  // therefore holds whether the line shows the amount or the warning.
  const lineId = useId();
  // The placeholder uses the part before the first dot, so a title like "ABC.X" would give "ABC
  // %".
  const stock = formatStockTitle(asset.ric);
  // The amount comes first because the shares are estimated from it, not from the percentage.
  const amount = calculateAllocatedAmount(orderAmount, asset.allocationPercentage);
  const shares = calculateEstimatedSharesValue(amount, asset.price);

  return (
    <View style={styles.row}>
      {onRemove && (
        <IconButton
          icon="close"
          size={16}
          padding={0}
          pressableType="opacity"
          aria-label={t('investments.assetBasket.order.allocation.remove', { stock })}
          onPress={onRemove}
        />
      )}
      <View style={styles.texts}>
        <Text type="BodyMediumBlack">{stock}</Text>
        {isBelowMinimum ? (
          <Text id={lineId} type="Label2MediumNegative" role="alert">
            {t('investments.assetBasket.order.allocation.tooLittle', {
              amount: amountWithCurrency(MIN_ORDER_AMOUNT_PER_ASSET, ORDER_CURRENCY, 0),
            })}
          </Text>
        ) : (
          <Text id={lineId} type="Label2LightGrey700" hasTabularFigures>
            {t('investments.assetBasket.order.allocation.line', {
              amount: amountWithCurrency(amount, ORDER_CURRENCY, ORDER_AMOUNT_DECIMALS),
              shares: formatDecimal(shares, US_FRACTIONAL_SHARES_AMOUNT_DECIMAL_PLACES),
            })}
          </Text>
        )}
      </View>
      <View style={styles.input}>
        <NumericInput
          placeholder={`${stock.split('.')[0]} %`}
          value={asset.allocationPercentage || undefined}
          maxValue={100}
          decimalPlace={ORDER_AMOUNT_DECIMALS}
          messageId={lineId}
          onChangeValue={(percentage) => onChangePercentage(percentage ?? 0)}
        />
      </View>
    </View>
  );
}

/**
 * Fixed, so that the fields line up from row to row while the texts take the remaining width.
 */
const INPUT_WIDTH = 136;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingVertical: Spacings.S },
  texts: { flex: 1, gap: Spacings.XXS },
  input: { width: INPUT_WIDTH },
});

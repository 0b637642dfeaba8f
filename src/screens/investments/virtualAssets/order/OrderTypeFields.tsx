/*
 * Offers the choice between a market and a limit order, with a price input for the latter. The
 * chosen type, the limit price and its error all live in the selector passed in, and changes go
 * straight back to it.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getNonStockPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import { OrderType } from '#/domain/investments/orders/orders';
import type { useOrderTypeSelector } from './useOrderTypeSelector';

/**
 * The price is not displayed; it only decides the decimals of the limit price. When it is missing,
 * 1 is used for that.
 */
type Props = { selector: ReturnType<typeof useOrderTypeSelector>; price?: number };

/** At the market's price, or at the customer's own. */
export function OrderTypeFields({ selector, price = 1 }: Props) {
  const t = useTranslation();
  // Switching to a market order removes the price input but does not clear the selector's limit
  // price.
  const isLimit = selector.selectedOrderType === OrderType.Limit;
  // Sets the precision and the step together: with 2 decimals the buttons move the price by 10 **
  // -2, or 0.01, the smallest change the input can show.
  const decimalPlaces = getNonStockPriceSupportedDecimalPlaces(price);

  return (
    <View style={styles.fields}>
      <Text type="Label1BoldBlack">{t('investments.va.order.orderType.label')}</Text>
      <TapToggle
        options={selector.options}
        selectedKey={selector.selectedOrderType}
        onPressTap={selector.setSelectedOrderType}
      />
      {isLimit && (
        <PlusMinusNumericInput
          placeholder={t('investments.va.order.limitPrice.placeholder')}
          value={selector.limitPrice}
          onChangeValue={selector.setLimitPrice}
          interval={10 ** -decimalPlaces}
          decimalPlace={decimalPlaces}
          errorMessage={selector.errorMessage}
        />
      )}
      <Text type="Label2LightGrey700">
        {t(isLimit ? 'investments.va.order.orderType.limit.hint' : 'investments.va.order.orderType.market.hint')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.SM, marginTop: Spacings.L, marginHorizontal: Spacings.L } });

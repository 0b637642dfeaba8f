/*
 * Draws the field in which the size of a stock order is entered, as a number of shares or a sum of
 * money, with shortcuts beneath it for a part of what is available. The component holds no state
 * of its own: the value, its setters and the shortcut action all come from `order`, while `method`
 * decides which value and setter the field is tied to. Each change goes back through `order`, and
 * the new size returns with the next render. The plus and minus steps come from the helpers in
 * `orderSteps`.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { addCommas } from '#/components/numbers/decimalText';
import { InputSuggestions } from '#/components/plusMinusInput/InputSuggestions';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getShareUnit } from '#/domain/investments/instruments/shareUnit';
import {
  NON_FRACTIONAL_SHARE_AMOUNT_DECIMAL_PLACES,
  US_FRACTIONAL_SHARES_AMOUNT_DECIMAL_PLACES,
} from '#/domain/investments/orders/tradingConstants';
import type { OrderStockInfo } from '../quotes/useInvestmentOrderData';
import {
  getRoundLotsShareInterval,
  getStockOrderShareInterval,
  getTotalDollarAmountInterval,
} from '../steps/orderSteps';
import type { useStockOrderMethodInput } from './useStockOrderMethodInput';
import { StockOrderMethod } from './useStockOrderMethodSelector';

/** The fractions by which a size can be filled in. */
export function useOrderAmountInputSuggestions() {
  const t = useTranslation();
  // Each value is a fraction of the whole, so 1 stands for all of it. It is handed to
  // `order.enterShare`, not written into the field as a size.
  return [
    { label: t('investments.order.autosuggestions.amount.25percent'), value: 0.25 },
    { label: t('investments.order.autosuggestions.amount.50percent'), value: 0.5 },
    { label: t('investments.order.autosuggestions.amount.75percent'), value: 0.75 },
    { label: t('investments.order.autosuggestions.amount.max'), value: 1 },
  ];
}

type Props = {
  order: ReturnType<typeof useStockOrderMethodInput>;
  info: OrderStockInfo;
  method: StockOrderMethod;
  errorMessage?: string;
  isDisabled?: boolean;
  focus?: boolean;
};

/** How many shares, or for how much money. */
export function StockOrderMethodInput({ order, info, method, errorMessage, isDisabled, focus }: Props) {
  const t = useTranslation();
  const suggestions = useOrderAmountInputSuggestions();
  const { supportFractionalTrading, lotSize, tradingCurrency } = info;
  // Lots are entered as a number of shares too, so only Dollars changes the value, setter,
  // decimals and placeholder. Lots differs from Shares just in its step.
  const isByAmount = method === StockOrderMethod.Dollars;
  // The step for lots is worked out from the present number of shares, so it is computed again on
  // each render, and up and down may differ.
  const { intervalIncrement, intervalDecrement } = isByAmount
    ? getTotalDollarAmountInterval({ supportFractionalTrading, price: order.price })
    : method === StockOrderMethod.Lots
      ? getRoundLotsShareInterval(order.shares, lotSize)
      : getStockOrderShareInterval({ supportFractionalTrading });
  const shareDecimals = supportFractionalTrading
    ? US_FRACTIONAL_SHARES_AMOUNT_DECIMAL_PLACES
    : NON_FRACTIONAL_SHARE_AMOUNT_DECIMAL_PLACES;

  // The key remounts the field when the method changes, so nothing it holds for shares is carried
  // over to money. The line with the share count is left out while that count is zero or unknown.
  // Suggestions travel as text and are turned back into numbers on press: 0.25 becomes "0.25",
  // then 0.25 again.
  return (
    <View style={styles.column}>
      <PlusMinusNumericInput
        key={method}
        value={isByAmount ? order.dollars : order.shares}
        onChangeValue={isByAmount ? order.setDollars : order.setShares}
        interval={intervalIncrement}
        intervalDown={intervalDecrement}
        decimalPlace={isByAmount ? 2 : shareDecimals}
        placeholder={
          isByAmount
            ? t('investments.order.totalDollarAmountInput.placeholder', { currency: tradingCurrency })
            : t('investments.order.sharesInput.placeholder')
        }
        errorMessage={errorMessage}
        isDisabled={isDisabled}
        focus={focus}
        testID="stock-order-size"
      />
      {isByAmount && order.sharesQuantity ? (
        <Text type="Label1LightGrey700" textAlign="center">
          {t('investments.order.totalDollarAmountInput.shares', {
            shares: addCommas(String(order.sharesQuantity)),
            unit: getShareUnit(t, Number(order.sharesQuantity)),
          })}
        </Text>
      ) : null}
      <InputSuggestions
        isCentered
        isDisabled={isDisabled}
        suggestions={suggestions.map(({ label, value }) => ({ label, value: String(value) }))}
        onSuggestionPress={({ value }) => void order.enterShare(Number(value))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacings.S } });

/*
 * Renders the limit price field with its plus and minus steps and a note. The parent owns both
 * price and note; step, decimals and wording are worked out again from the current price on each
 * render. An error goes into the input's own message, while any other note is shown as text below
 * and passed to SpokenValue.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatStockPriceAmount } from '#/domain/investments/instruments/markets';
import { getInvestmentPriceSupportedDecimalPlaces } from '#/domain/investments/instruments/priceDecimalPlaces';
import type { OrderStockInfo } from '../quotes/useInvestmentOrderData';
import { getLimitPriceSpreadInterval, type SpreadTables } from '../steps/orderSteps';
import type { LimitPriceNote } from './orderErrors';

/**
 * price is a plain number held by the parent, and note is absent when there is nothing to say
 * about it.
 */
type Props = {
  info: OrderStockInfo;
  price: number;
  onChangePrice: (price: number) => void;
  note?: LimitPriceNote;
  spreadTables?: SpreadTables;
  focus: boolean;
};

/** Moves by the market's price steps, and says what is unusual or wrong about a price. */
export function LimitPriceInput({ info, price, onChangePrice, note, spreadTables, focus }: Props) {
  const { exchangeCountryCode, etfData, tradingCurrency } = info;
  const t = useTranslation();
  // Up and down have separate steps because they can differ where two price bands meet. If the
  // step were 0.01 below 10 and 0.02 from there on, 10 would go up to 10.02 but down to 9.99.
  const step = getLimitPriceSpreadInterval({ price, etfData, exchangeCountryCode, spreadTables });
  // A note without a price, or with 0, fills the placeholder with an empty text.
  const noteText =
    note &&
    t(note.key, { price: note.price ? formatStockPriceAmount({ exchangeCountryCode, amount: note.price }) : '' });

  return (
    <View style={styles.field}>
      <PlusMinusNumericInput
        value={price}
        onChangeValue={onChangePrice}
        interval={step.intervalIncrement}
        intervalDown={step.intervalDecrement}
        decimalPlace={getInvestmentPriceSupportedDecimalPlaces(exchangeCountryCode, price)}
        placeholder={t('investments.order.limitPriceInput.placeholder', { currency: tradingCurrency })}
        errorMessage={note?.isError ? noteText : undefined}
        focus={focus}
        testID="stock-order-limit"
      />
      {note && !note.isError ? (
        <Text type="Label1LightGrey700" textAlign="center">
          {noteText}
        </Text>
      ) : null}
      <SpokenValue>{note?.isError ? undefined : noteText}</SpokenValue>
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: Spacings.S, alignItems: 'stretch' } });

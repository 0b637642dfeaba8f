/*
 * Draws the field for the number of units to sell: a label, the numeric input and one line of text
 * beneath it. It holds no state of its own, so the number, the error and the focus events all pass
 * through the props. The line beneath shows the error if there is one and the helper text
 * otherwise, and its id ties it to the input.
 */
import '../texts';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { InvisibleNumericInput } from '#/designKit/numericInput/InvisibleNumericInput';
import { NumericInputValue } from '#/designKit/numericInput/NumericInputValue';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { QUANTITY_DECIMAL_PLACES } from '#/domain/funds/fundFigures';

/**
 * The ceiling for the input itself, the same for every holding. A number above what the customer
 * can sell may still be typed, and has to be reported through `errorMessage`.
 */
const MOST_UNITS = 99_999_999_999;

type Props = {
  units: number | undefined;
  onChange: (units: number | undefined) => void;
  onFocus: () => void;
  onBlur: () => void;
  helperText: string;
  /**
   * Pass `undefined`, not an empty string, when nothing is wrong: the line beneath falls back to
   * the helper text only for a missing message.
   */
  errorMessage: string | undefined;
};

export function UnitsInput({ units, onChange, onFocus, onBlur, helperText, errorMessage }: Props) {
  const t = useTranslation();
  const unitFont = useFont('H4LightGrey700');
  const label = t('mutualFunds.order.sell.units');
  // Unique to each mounted field, so that two of them on one page would not share a message.
  const messageId = useId();
  return (
    <View style={styles.column}>
      <Text type="Label1LightGrey700" textAlign="center" aria-hidden>
        {label}
      </Text>
      <InvisibleNumericInput
        value={units}
        onChangeValue={onChange}
        onFocus={onFocus}
        onBlur={onBlur}
        placeholder={label}
        decimalPlace={QUANTITY_DECIMAL_PLACES}
        maxValue={MOST_UNITS}
        returnKeyType="done"
        messageId={messageId}
      >
        <NumericInputValue
          fontType="DisplayBoldBlack"
          emptyText="0"
          unit={t('mutualFunds.order.sell.unit')}
          unitStyle={[unitFont, styles.unit]}
          errorMessage={errorMessage}
        />
      </InvisibleNumericInput>
      <Text
        id={messageId}
        type={errorMessage ? 'Label2MediumNegative' : 'Label2LightGrey700'}
        textAlign="center"
        aria-live="polite"
      >
        {errorMessage ?? helperText}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacings.XS },
  unit: { marginLeft: Spacings.S, marginTop: Spacings.SM },
});

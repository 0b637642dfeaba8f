/*
 * Lays out a label, a large numeric field with its currency, and one line of text below for help
 * or an error. The caller owns the value and hears of changes through `onChange`; the currency
 * decides how many decimals can be typed.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { getNumberOfDecimalPlaces } from '#/components/numbers/money';
import { InvisibleNumericInput } from '#/designKit/numericInput/InvisibleNumericInput';
import { NumericInputValue } from '#/designKit/numericInput/NumericInputValue';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';

/** Up to here a number holds its cents exactly. */
const LARGEST_AMOUNT = 999_999_999_999.99;

type Props = {
  label: string;
  currency: string;
  /**
   * Undefined stands for no amount, which is not the same as zero.
   */
  value: number | undefined;
  onChange: (amount: number | undefined) => void;
  helperText?: string;
  errorMessage?: string;
  isDisabled?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
};

/** The amount that a page is about, typed in large figures. */
export function HeadlineAmountInput({ label, currency, onChange, helperText, errorMessage, ...field }: Props) {
  const unitFont = useFont('H3LightGrey700');
  const messageId = useId();
  // An error takes the place of the help text. An empty error counts as none, so the help text
  // returns.
  const message = errorMessage || helperText;

  // The visible label is hidden from screen readers, as the field carries the same words as its
  // placeholder. The message element stays mounted when empty, because a live region announces
  // changes to its text, and the field refers to it only while there is a message.
  return (
    <View style={styles.column}>
      <Text type="Label1LightGrey700" textAlign="center" aria-hidden>
        {label}
      </Text>
      <InvisibleNumericInput
        {...field}
        placeholder={label}
        onChangeValue={onChange}
        decimalPlace={getNumberOfDecimalPlaces(currency)}
        maxValue={LARGEST_AMOUNT}
        returnKeyType="done"
        messageId={message && messageId}
      >
        <NumericInputValue
          fontType="DisplayBoldBlack"
          emptyText="0"
          unit={currency}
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
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacings.XS },
  unit: { marginLeft: Spacings.S, marginTop: Spacings.SM },
});

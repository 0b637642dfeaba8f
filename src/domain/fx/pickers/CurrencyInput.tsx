/*
 * Edits an amount in one currency. An invisible input takes the typing, while its child shows the
 * figure or, during a wait, a skeleton. The amount itself belongs to the caller, which gets
 * changes through `onChange`.
 */
import { StyleSheet, View } from 'react-native';
import { getNumberOfDecimalPlaces } from '#/components/numbers/money';
import { InvisibleNumericInput } from '#/designKit/numericInput/InvisibleNumericInput';
import { NumericInputValue } from '#/designKit/numericInput/NumericInputValue';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * Applies to each currency alike, whatever its number of decimals.
 */
const LARGEST_AMOUNT = 9_999_999_999.99;

export type CurrencyInputProps = {
  label: string;
  currency: string;
  /**
   * Undefined stands for an empty field.
   */
  value: number | undefined;
  onChange: (amount: number | undefined) => void;
  /** The value waits for a rate. */
  isLoading?: boolean;
  errorMessage?: string;
  /** Of the text that shows the error. */
  errorId?: string;
};

export function CurrencyInput({
  label,
  currency,
  value,
  onChange,
  isLoading,
  errorMessage,
  errorId,
}: CurrencyInputProps) {
  // Only the displayed figure gives way to the skeleton; the input around it stays mounted, so a
  // wait does not cost it its focus. The id is passed on only with an error, as there is no
  // message to point to otherwise.
  return (
    <View style={styles.field}>
      <InvisibleNumericInput
        placeholder={`${label} ${currency}`}
        value={value}
        onChangeValue={onChange}
        decimalPlace={getNumberOfDecimalPlaces(currency)}
        maxValue={LARGEST_AMOUNT}
        returnKeyType="done"
        messageId={errorMessage && errorId}
      >
        {isLoading ? (
          <View style={styles.loading}>
            <RectangleLoadingSkeleton width="100%" height={Spacings.ML} borderRadius="circular" />
          </View>
        ) : (
          <NumericInputValue fontType="H2BoldBlack" emptyText="0" align="right" errorMessage={errorMessage} />
        )}
      </InvisibleNumericInput>
    </View>
  );
}

/**
 * The margin leaves about two thirds of the width to the skeleton, on the right, where the figure
 * will appear.
 */
const styles = StyleSheet.create({
  field: { flex: 1 },
  loading: { marginLeft: '33%', minHeight: Spacings.XL, justifyContent: 'center' },
});

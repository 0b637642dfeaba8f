/*
 * Shows a sum as it is keyed in, with its result below, and hands the result to the owner on
 * confirmation. The formula is the only state: `pressKey` makes the next one from the current one,
 * and `getResult` derives the amount from it. Buttons on the screen and keys of a keyboard share
 * `press` and `confirm`. A result above `maxAmount` changes the look of the display and blocks
 * confirming.
 */
import { Decimal } from 'decimal.js';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { addCommas } from '#/components/numbers/decimalText';
import {
  amountWithCurrency,
  formatCurrency,
  getNumberOfDecimalPlaces,
  NO_BREAK_SPACE,
} from '#/components/numbers/money';
import { roundToPrecision } from '#/components/numbers/rounding';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { getUnderlineColor, UNDERLINE_WIDTH } from '#/designKit/inputFrame/inputStyles';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useAnnouncement } from '#/platform/accessibility/useAnnouncement';
import { IS_IOS } from '#/platform/device/operatingSystem';
import { onKeys } from '#/platform/keyboard/onKeys';
import { BUTTON_SPEC, type CalculatorKey } from './buttonSpec';
import { CalculatorButtons } from './CalculatorButtons';
import { formulaOf, getResult, pressKey, writeFormula } from './formula';
import './texts';

export const DEFAULT_CURRENCY = 'HKD';

export type CalculatorProps = {
  /**
   * Read once, for the first formula: a later change has no effect while the calculator is
   * mounted.
   */
  initialAmount?: number;
  /**
   * Decides the number of decimal places; a currency without them gets no dot button.
   */
  currency?: string;
  /** A larger result is shown as an error and cannot be confirmed. */
  maxAmount?: number;
  onConfirm: (amount: number) => void;
};

/** An amount keyed in as a small sum. */
export function Calculator({ initialAmount, currency = DEFAULT_CURRENCY, maxAmount, onConfirm }: CalculatorProps) {
  const t = useTranslation();
  const decimalPlaces = getNumberOfDecimalPlaces(currency);
  const [formula, setFormula] = useState(() => formulaOf(initialAmount, decimalPlaces));
  // Derived on each render, so no stored amount can lag behind the formula. The display takes it
  // only once there is an operator; before that it shows the typed digits with commas, or 0 if
  // there are none.
  const result = getResult(formula, decimalPlaces);
  // A result equal to the maximum passes, so the button that fills in the maximum leaves a sum
  // that can be confirmed. That button rounds down: with two decimal places 100.999 becomes
  // 100.99, while 101.00 would be too large.
  const isTooLarge = maxAmount !== undefined && result > maxAmount;

  // Android reads the live region below; iOS has none.
  useAnnouncement(IS_IOS ? amountWithCurrency(result, currency) : undefined);

  // With a keyboard the customer can type at once.
  const root = useRef<ViewInstance>(null);
  // `onKeyDown` hears keys only while the root or something inside it has the focus. A `tabIndex`
  // of -1 lets code focus the root without making it a stop for the Tab key.
  useEffect(() => root.current?.focus(), []);

  // Builds on the newest formula through the updater, so two quick presses before a render both
  // count.
  const press = (key: CalculatorKey) => setFormula((current) => pressKey(current, key, decimalPlaces));
  // Checks the maximum itself, since Enter and '=' get here without the disabled button.
  const confirm = () => {
    if (!isTooLarge) onConfirm(result);
  };
  // Maps what a keyboard sends to the same presses: a button with a value answers to that
  // character, one without a value to Backspace. Enter and '=' are added after these below, so
  // they confirm even if a button had the same value.
  const keyActions = Object.fromEntries(BUTTON_SPEC.flat().map((key) => [key.value ?? 'Backspace', () => press(key)]));

  return (
    <View
      ref={root}
      tabIndex={-1}
      onKeyDown={onKeys({ ...keyActions, Enter: confirm, '=': confirm })}
      style={styles.root}
    >
      <ScrollView alwaysBounceVertical={false}>
        <View aria-live="polite" style={[styles.display, { borderBottomColor: getUnderlineColor(true, isTooLarge) }]}>
          <Text type="Label1LightGrey700" hasTabularFigures numberOfLines={1}>
            {writeFormula(formula) || NO_BREAK_SPACE}
          </Text>
          <Amount
            amount={formula.operator ? formatCurrency(result, currency) : addCommas(formula.left || '0')}
            currencyLabel={currency}
            fontSize="l"
            fontType={isTooLarge ? 'H1BoldNegative' : 'H1BoldBlack'}
            testID="CalculatorResult"
          />
        </View>
        <View style={styles.maximum}>
          {maxAmount !== undefined && (
            <Text type={isTooLarge ? 'Label2LightNegative' : 'Label2LightGrey700'} aria-live="polite">
              {t(isTooLarge ? 'common.calculator.overMaximum' : 'common.calculator.maximum', {
                amount: amountWithCurrency(maxAmount, currency),
              })}
            </Text>
          )}
        </View>
        {maxAmount !== undefined && (
          <View style={styles.setMax}>
            <Button
              label={t('common.calculator.setMax')}
              type="secondary"
              size="SM"
              onPress={() =>
                setFormula(formulaOf(roundToPrecision(maxAmount, decimalPlaces, Decimal.ROUND_DOWN), decimalPlaces))
              }
            />
          </View>
        )}
        <CalculatorButtons buttons={BUTTON_SPEC} onPress={press} showDot={decimalPlaces > 0} />
      </ScrollView>
      <Button label={t('common.cta.done')} isDisabled={isTooLarge} onPress={confirm} mt="SM" />
    </View>
  );
}

/**
 * The root takes the focus from code, so its outline has no width. `maximum` keeps its minimum
 * height without a text, so what follows does not move up to the display when there is no limit.
 */
const styles = StyleSheet.create({
  root: { flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0 },
  display: { alignItems: 'center', paddingBottom: Spacings.S, borderBottomWidth: UNDERLINE_WIDTH },
  maximum: {
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: Spacings.M,
    marginTop: Spacings.S,
  },
  setMax: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 20, marginBottom: Spacings.S },
});

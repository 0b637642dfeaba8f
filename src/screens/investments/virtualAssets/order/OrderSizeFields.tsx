/*
 * Lets the customer enter an order's size in dollars or in units, and shows what the entry comes
 * to in the other. It keeps no state of its own: the mode and the entered number come from two
 * hooks whose results are passed in. A change of mode therefore has to update both, converting the
 * number as well as switching the mode.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { formatDecimal } from '#/components/numbers/decimalText';
import { amountWithCurrency } from '#/components/numbers/money';
import { PlusMinusNumericInput } from '#/components/plusMinusInput/PlusMinusNumericInput';
import { SpokenResult } from '#/components/spokenValue/SpokenResult';
import { TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CASH_DECIMAL_PLACES, CASH_INTERVAL, DEFAULT_DENOMINATION, InputMode } from './constants';
import type { useInputModeData } from './useInputModeData';
import type { useOrderSize } from './useOrderSize';
import type { TradingRules } from './useVirtualAssetMarket';

type Props = {
  mode: ReturnType<typeof useInputModeData>;
  size: ReturnType<typeof useOrderSize>;
  rules: TradingRules;
  asset: string;
  /**
   * Shown by the input itself, whereas rangeMessage appears in a box below it, so the two can be
   * visible together.
   */
  errorMessage?: string;
  rangeMessage?: string;
  /** A plan is for dollars alone. */
  isFiatOnly?: boolean;
};

/** How much: in dollars or in units, each with what it comes to in the other. */
export function OrderSizeFields({ mode, size, rules, asset, errorMessage, rangeMessage, isFiatOnly = false }: Props) {
  const t = useTranslation();
  const isFiat = mode.inputMode === InputMode.FIAT;
  const denomination = mode.inputModeDenomination;

  // An amount that is undefined gives false and so no estimate, while an amount of 0 is still
  // formatted as text.
  const estimate = isFiat
    ? size.vaAmount !== undefined && `${formatDecimal(size.vaAmount, size.vaDecimalPlaces)} ${asset}`
    : size.fiatAmount !== undefined && amountWithCurrency(size.fiatAmount, DEFAULT_DENOMINATION);
  const worth = estimate ? t('investments.va.order.estimate', { estimate }) : undefined;

  // The key remounts the input when the mode changes, so nothing it holds internally carries over
  // to the other unit. Its step and precision change too: 10 dollars and 2 decimals, or the
  // minimum order quantity and the asset's own decimals. The spoken entry includes the mode, so
  // 100 dollars and 100 units count as different entries.
  return (
    <View style={styles.fields}>
      {!isFiatOnly && (
        <TapToggle
          options={mode.inputOptions}
          selectedKey={mode.inputMode}
          onPressTap={(inputMode) => {
            // Pressing the selected option again must stop here, or the number would be converted
            // while the mode stayed the same.
            if (inputMode === mode.inputMode) return;
            size.convert();
            mode.setInputMode(inputMode);
          }}
        />
      )}
      <PlusMinusNumericInput
        key={mode.inputMode}
        placeholder={t(
          isFiat ? 'investments.va.order.amount.placeholder' : 'investments.va.order.quantity.placeholder',
          { denomination },
        )}
        value={size.entered}
        onChangeValue={size.setEntered}
        interval={isFiat ? CASH_INTERVAL : rules.minOrderQuantity}
        decimalPlace={isFiat ? CASH_DECIMAL_PLACES : size.vaDecimalPlaces}
        errorMessage={errorMessage}
      />
      <InsightsBox isVisible={Boolean(rangeMessage)} description={rangeMessage} />
      {!isFiatOnly && size.entered > 0 && (
        <Text type="Label1LightGrey700" textAlign="center" hasTabularFigures>
          {worth ?? t('investments.va.order.estimate.none')}
        </Text>
      )}
      {!isFiatOnly && (
        <SpokenResult entry={`${mode.inputMode} ${size.entered}`}>{size.entered > 0 ? worth : undefined}</SpokenResult>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.M, marginHorizontal: Spacings.L } });

/*
 * Shows the smallest amount a plan accepts, the input for the amount, and a notice when a rule
 * exists already. The amount belongs to the caller: it comes in as `amount` and changes go out
 * through `onChangeAmount`. The minimum is only displayed here, while the message for falling
 * short of it arrives ready made from the caller.
 */
import '../../stockOrders/form/texts';
import './stockPlanTexts';
import { StyleSheet, View } from 'react-native';
import {
  type Props as AmountInputProps,
  PlusMinusNumericInput,
} from '#/components/plusMinusInput/PlusMinusNumericInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  US_RECURRING_MIN_AMOUNT,
  US_RECURRING_PURCHASE_DECIMAL_PLACES,
  US_RECURRING_PURCHASE_INTERVAL,
} from '#/domain/investments/orders/tradingConstants';
import { ExistingRecurringRuleInsight } from './ExistingRecurringRuleInsight';

type Props = {
  amount: number;
  onChangeAmount: (amount: number) => void;
  currency: string;
  /**
   * Handed to the input as its error message; this view does not compare `amount` with the minimum
   * itself.
   */
  minimumAmountNotMetError?: string;
  /**
   * Only the id is needed, to tell the notice which rule it is about. Left undefined, the notice
   * is not rendered.
   */
  existingRule?: { id: string };
  handleAmountInputRef?: AmountInputProps['inputRef'];
  focus?: boolean;
};

/** How much a monthly plan invests each time. */
export function StockRecurringOrderView({
  amount,
  onChangeAmount,
  currency,
  minimumAmountNotMetError,
  existingRule,
  handleAmountInputRef,
  focus,
}: Props) {
  // Interval and decimal places come from the same constants module as the minimum, so the steps
  // and the pill's text follow it when it changes.
  const t = useTranslation();
  return (
    <View style={styles.column}>
      <Pill
        type={PillType.FREQUENCY}
        text={t('investments.stockRecurringOrder.minimumOrder', {
          minAmount: String(US_RECURRING_MIN_AMOUNT),
          currency,
        })}
        containerStyle={styles.pill}
      />
      <PlusMinusNumericInput
        value={amount}
        onChangeValue={onChangeAmount}
        interval={US_RECURRING_PURCHASE_INTERVAL}
        decimalPlace={US_RECURRING_PURCHASE_DECIMAL_PLACES}
        placeholder={t('investments.order.totalDollarAmountInput.placeholder', { currency })}
        errorMessage={minimumAmountNotMetError}
        inputRef={handleAmountInputRef}
        focus={focus}
        testID="stock-plan-amount"
      />
      {existingRule && <ExistingRecurringRuleInsight isVisible ruleId={existingRule.id} />}
    </View>
  );
}

/**
 * `alignSelf` keeps the pill at its own width in the middle; a column would otherwise stretch it
 * from edge to edge.
 */
const styles = StyleSheet.create({ column: { gap: Spacings.S }, pill: { alignSelf: 'center' } });

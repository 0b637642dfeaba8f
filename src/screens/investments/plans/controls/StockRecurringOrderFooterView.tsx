/*
 * Shows the recurring switch under a divider and, while the plan is active, a field with the run
 * days and the drawer that changes them. Pressing the field's icon shows the drawer; confirming
 * there stores the days and hides it, and the new label comes back through `frequencyPickerProps`.
 * The days live in that object's hook, not here, so leaving out the field and drawer does not by
 * itself reset them.
 */
import './texts';
import '#/domain/investments/orders/orderTexts';
import '../../stockOrders/form/texts';
import '../../stockOrders/confirmation/texts';
import './stockPlanTexts';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { FrequencyPickerDrawer } from './FrequencyPickerDrawer';
import { RecurringOrderToggle } from './RecurringOrderToggle';
import type { FrequencyPicker } from './useInvestmentFrequencyPicker';

type Props = {
  isRecurring: boolean;
  onToggle: (isRecurring: boolean) => void;
  /**
   * Separate from `isRecurring`, which only sets the switch: this one decides whether the
   * frequency field and its drawer are rendered at all.
   */
  isRecurringOrderActive: boolean;
  /**
   * The label and the icon handler go to the field; whatever else the picker holds is spread onto
   * the drawer.
   */
  frequencyPickerProps: FrequencyPicker;
};

/** At the foot of a purchase: the switch that makes it a monthly plan, and the days on which the plan buys. */
export function StockRecurringOrderFooterView({
  isRecurring,
  onToggle,
  isRecurringOrderActive,
  frequencyPickerProps: { recurringOrderRunDayLabel, onDateSelectionIconPress, ...picker },
}: Props) {
  // For the days 5 and 20 the English label is "5th, 20th", and the field reads "Monthly, 5th,
  // 20th".
  const t = useTranslation();
  return (
    <>
      <Divider mt="S" mb="M" />
      <RecurringOrderToggle
        title={t('investments.order.recurringOrderBanner.title')}
        description={t('investments.order.recurringOrderBanner.description')}
        isRecurring={isRecurring}
        onToggle={onToggle}
        containerStyle={styles.toggle}
        testID="stock-recurring-order-toggle"
      />
      {isRecurringOrderActive && (
        <>
          <KeyValueField
            mt="M"
            keyTitle={t('investments.order.confirmation.fields.frequency')}
            value={t('investments.stockRecurringOrder.frequency.label', { days: recurringOrderRunDayLabel })}
            hasDrawer
            onIconPress={onDateSelectionIconPress}
          />
          <FrequencyPickerDrawer
            {...picker}
            title={t('investments.order.frequency.modal.title')}
            footerDescription={t('investments.order.frequency.modal.footerDescription')}
          />
        </>
      )}
    </>
  );
}

// The footer has its margins already.
const styles = StyleSheet.create({ toggle: { marginHorizontal: 0 } });

/*
 * Shows the switch between a single purchase and a monthly plan, and under it a card with the
 * plan's run day once the plan is active. Nothing is stored here: the switch reports to the
 * parent, and the card's icon calls the picker's handler, so the drawer for choosing days belongs
 * to the parent as well. A separate note tells the customer that a plan exists already.
 */
import '#/domain/investments/orders/orderTexts';
import '../texts';
import '../../../plans/controls/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { RecurringOrderToggle, type RecurringOrderToggleProps } from '../../../plans/controls/RecurringOrderToggle';
import type { FrequencyPicker } from '../../../plans/controls/useInvestmentFrequencyPicker';

/**
 * Two flags steer two things: isRecurring sets the position of the switch, isRecurringOrderActive
 * decides whether the card appears. A parent that wants them in step passes the same value to
 * both.
 */
type Props = Pick<RecurringOrderToggleProps, 'isRecurring' | 'onToggle'> & {
  isRecurringOrderActive: boolean;
  /**
   * Only these two fields of the picker are needed, so a parent can hand over its whole picker
   * object.
   */
  frequencyPickerProps: Pick<FrequencyPicker, 'recurringOrderRunDayLabel' | 'onDateSelectionIconPress'>;
  recurringToggleTitleTestID?: string;
};

/** Turns the purchase into a monthly plan; with one, its days and the way to change them. */
export function FundRecurringOrderFooterView({
  isRecurring,
  onToggle,
  isRecurringOrderActive,
  frequencyPickerProps,
  recurringToggleTitleTestID,
}: Props) {
  const t = useTranslation();
  return (
    <View>
      <Divider mt="S" mb="M" />
      <RecurringOrderToggle
        isRecurring={isRecurring}
        onToggle={onToggle}
        title={t('investments.order.recurringOrderBanner.title')}
        description={t('investments.order.recurringOrderBanner.description')}
        containerStyle={styles.toggle}
        testID="fund-recurring-order-toggle"
        titleTestID={recurringToggleTitleTestID}
      />
      {isRecurringOrderActive && (
        <Card disableShadow px="M" py="S" mt="M">
          <KeyValueField
            keyTitle={t('investments.order.confirmation.fields.frequency')}
            value={t('investments.order.frequency.monthly.fixedDate', {
              day: frequencyPickerProps.recurringOrderRunDayLabel,
            })}
            hasDrawer
            onIconPress={frequencyPickerProps.onDateSelectionIconPress}
          />
        </Card>
      )}
    </View>
  );
}

/**
 * Holds no condition of its own; the parent renders it only when the order changes an existing
 * plan.
 */
export function InvestmentRuleEditDisclaimer() {
  const t = useTranslation();
  return (
    <View style={styles.note}>
      <Text type="Label2LightGrey700">{t('mutualFunds.order.buy.header.title.recurring.ruleExists')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The page has its margins already.
  toggle: { marginHorizontal: 0 },
  note: {
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
});

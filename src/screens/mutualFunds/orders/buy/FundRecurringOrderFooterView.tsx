/*
 * Renders the two pieces of the buy form that concern recurring orders: a card with the chosen run
 * day, and a note about a plan that already exists. Neither keeps state; the day label and the
 * handler that opens the day selection come from the caller's picker.
 */
import '#/screens/investments/common/orderTexts';
import '../texts';
import '#/screens/investments/plans/controls/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Colors } from '#/designKit/colors/Colors';
import { KeyValueField } from '#/designKit/keyValueField/KeyValueField';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { FrequencyPicker } from '#/screens/investments/plans/controls/useInvestmentFrequencyPicker';

type Props = {
  isRecurringOrderActive: boolean;
  /**
   * Only these two members are read, so a caller can hand over its whole picker object.
   */
  frequencyPickerProps: Pick<FrequencyPicker, 'recurringOrderRunDayLabel' | 'onDateSelectionIconPress'>;
};

/** The days of a monthly plan, and the way to change them. */
export function FundRecurringOrderFooterView({ isRecurringOrderActive, frequencyPickerProps }: Props) {
  const t = useTranslation();
  // Comes after the translation hook, because React needs the same hooks in every render, also
  // when no card is drawn.
  if (!isRecurringOrderActive) return null;
  return (
    <Card disableShadow px="M" py="S">
      <KeyValueField
        keyTitle={t('investments.order.confirmation.fields.frequency')}
        value={t('investments.order.frequency.monthly.fixedDate', {
          day: frequencyPickerProps.recurringOrderRunDayLabel,
        })}
        hasDrawer
        onIconPress={frequencyPickerProps.onDateSelectionIconPress}
      />
    </Card>
  );
}

/**
 * Has no condition of its own: the buy screen mounts it only on the recurring tab with an existing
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
  note: {
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.selection,
  },
});

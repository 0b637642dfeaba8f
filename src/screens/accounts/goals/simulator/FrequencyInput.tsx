/*
 * Shows the saving frequencies as a group of buttons of which one is active. The choice lives with
 * the caller: a press reports a value, and the button changes its look once `frequency` comes back
 * changed. The texts of the transfer schedule are imported for two of the labels.
 */
import '#/domain/payments/transfers/schedule/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { SavingRuleFrequency } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The frequencies on offer, in display order. Fortnightly and yearly are left out, although they
 * have labels.
 */
export const FREQUENCY_LABELS_ORDER = [
  SavingRuleFrequency.Monthly,
  SavingRuleFrequency.Weekly,
  SavingRuleFrequency.Daily,
];

/**
 * As a full `Record`, it stops compiling when the schema gains a frequency that has no label here.
 */
const LABELS: Record<SavingRuleFrequency, TextKey> = {
  DAILY: 'accounts.create.savingSimulator.daily',
  WEEKLY: 'accounts.create.savingSimulator.weekly',
  FORTNIGHTLY: 'payment.frequency.fortnightly',
  MONTHLY: 'accounts.create.savingSimulator.monthly',
  YEARLY: 'payment.frequency.yearly',
};

type OnFrequency = (frequency: SavingRuleFrequency) => void;

/**
 * `role` and `aria-checked` make the button read as a radio option; its colour alone would not
 * tell a screen reader which one is chosen.
 */
function FrequencyButton({
  value,
  isActive,
  onPress,
}: {
  value: SavingRuleFrequency;
  isActive: boolean;
  onPress: OnFrequency;
}) {
  const t = useTranslation();
  return (
    <Button
      size="SM"
      role="radio"
      aria-checked={isActive}
      type={isActive ? 'primary' : 'secondary'}
      label={t(LABELS[value])}
      onPress={() => onPress(value)}
    />
  );
}

export function FrequencyInput({
  frequency,
  onFrequencyChange,
}: {
  frequency: SavingRuleFrequency;
  onFrequencyChange: OnFrequency;
}) {
  const t = useTranslation();
  const title = t('accounts.savingSimulator.frequency.title');
  return (
    <View style={styles.block}>
      <Text type="Label2LightGrey700" textAlign="center">
        {title}
      </Text>
      <View role="radiogroup" aria-label={title} style={styles.row}>
        {FREQUENCY_LABELS_ORDER.map((value) => (
          <FrequencyButton
            key={`frequency-button-${value}`}
            value={value}
            isActive={value === frequency}
            onPress={onFrequencyChange}
          />
        ))}
      </View>
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacings.S, marginHorizontal: Spacings.L },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.S, marginBottom: Spacings.S },
});

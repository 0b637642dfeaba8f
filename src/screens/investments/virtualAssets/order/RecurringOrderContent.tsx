/*
 * Shows the recurring part of the buy form: a toggle, and for an active plan a row with its run
 * days that opens the date choice when pressed. Everything is controlled through props, so nothing
 * changes until the caller passes new ones.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { InfoRow } from '#/components/infoRow/InfoRow';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Spacings } from '#/designKit/theme/Spacings';
import { RecurringOrderToggle } from '../../plans/controls/RecurringOrderToggle';

type Props = {
  isRecurring: boolean;
  /** A plan that is being changed stays a plan. */
  isToggleHidden: boolean;
  onToggle: (isRecurring: boolean) => void;
  /**
   * Separate from isRecurring, which only sets the toggle's position. This one brings in the run
   * day row and the wider margin above the divider, so the row follows this flag even if the
   * toggle says otherwise.
   */
  isRecurringOrderActive: boolean;
  recurringOrderRunDayLabel: string;
  onDateSelectionIconPress: () => void;
};

export function RecurringOrderContent({
  isRecurring,
  isToggleHidden,
  onToggle,
  isRecurringOrderActive,
  recurringOrderRunDayLabel,
  onDateSelectionIconPress,
}: Props) {
  const t = useTranslation();

  return (
    <View style={styles.section}>
      {/* A plan has nothing between the line below its amount and this one. */}
      <Divider mt={isRecurringOrderActive ? 'L' : 'S'} mb="M" />
      {!isToggleHidden && (
        <RecurringOrderToggle
          title={t('investments.va.buy.recurringOrder.toggle.title')}
          description={t('investments.va.buy.recurringOrder.toggle.description')}
          isRecurring={isRecurring}
          onToggle={onToggle}
          containerStyle={styles.toggle}
        />
      )}
      {isRecurringOrderActive && (
        <InfoRow
          label={t('investments.va.buy.recurringOrder.frequency.label')}
          value={t('investments.va.buy.recurringOrder.frequency.value', { days: recurringOrderRunDayLabel })}
          onPressValue={onDateSelectionIconPress}
        />
      )}
    </View>
  );
}

/**
 * The section already provides the side margin, so the toggle's is set to 0 to keep it from being
 * inset twice.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: Spacings.L },
  toggle: { marginHorizontal: 0 },
});

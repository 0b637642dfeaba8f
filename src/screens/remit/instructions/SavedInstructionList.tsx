/*
 * Draws saved instructions as divided rows, or a skeleton while they load. Each row takes its
 * common fields from `describeInstruction`, so that both kinds of instruction share one layout,
 * and a press hands the whole instruction back to the caller. The list shows nothing of its own
 * for errors or for an empty result.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getFrequencyText } from '#/domain/payments/rules/Frequency';
import { describeInstruction, type SavedInstruction } from '#/domain/remit/instructions/savedInstructions';
import { IconInitialsWithBottomRightIcon } from '../recipients/IconInitialsWithBottomRightIcon';
import { RemitInstructionStatusPill } from './RemitInstructionStatusPill';
import { useScheduleTexts } from './useScheduleTexts';

/**
 * Receives the instruction itself and not just its id, so the caller can still tell the kinds
 * apart by `__typename`.
 */
type OnPress = (instruction: SavedInstruction) => void;

function SavedInstructionListItem({ instruction, onPress }: { instruction: SavedInstruction; onPress: OnPress }) {
  const t = useTranslation();
  const { writeDay } = useScheduleTexts();
  const { name, address, amount, currency, schedule, nextInstanceDate, status } = describeInstruction(instruction);
  // Only the colours depend on the kind: whatever is not a `ScheduledRemit` gets the cross-border
  // gradient.
  const gradient = instruction.__typename === 'ScheduledRemit' ? 'RecurringRemit' : 'RecurringCrossBorder';
  // Saved instructions call a single transfer `ADHOC`, which is turned into `ONCE` before its text
  // is looked up. Other frequencies go through as they are.
  const rhythm = getFrequencyText(t, schedule.frequency === 'ADHOC' ? 'ONCE' : schedule.frequency);

  // The next date is left out when there is none, and the pill may draw nothing, so the last line
  // can hold the frequency alone.
  return (
    <PressableOpacity viewStyle={styles.row} onPress={() => onPress(instruction)}>
      <IconInitialsWithBottomRightIcon name={name} secondaryIcon="recurring" gradient={gradient} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text type="Label1MediumBlack">{name}</Text>
          <View style={styles.amount}>
            <Text type="Label1MediumBlack" hasTabularFigures>
              {amountWithCurrency(amount, currency)}
            </Text>
          </View>
        </View>
        <Text type="Label2LightGrey700">{address}</Text>
        <View style={styles.line}>
          <Text type="Label2LightGrey700">{rhythm}</Text>
          {nextInstanceDate && (
            <Text type="Label2LightGrey700">{t('remit.instruction.next', { date: writeDay(nextInstanceDate) })}</Text>
          )}
          <RemitInstructionStatusPill status={status} />
        </View>
      </View>
    </PressableOpacity>
  );
}

/**
 * `remitInstructions` may be missing, for instance before the first answer, and then counts as an
 * empty list.
 */
type Props = { remitInstructions?: readonly SavedInstruction[]; onPressRemitInstruction: OnPress; isLoading: boolean };

export function SavedInstructionList({ remitInstructions = [], onPressRemitInstruction, isLoading }: Props) {
  // Loading is tested first, so the skeleton also replaces rows already known while they are read
  // again.
  if (isLoading) return <LoadingActivityItemSkeleton />;
  return (
    <DividedRows>
      {remitInstructions.map((instruction) => (
        <SavedInstructionListItem key={instruction.id} instruction={instruction} onPress={onPressRemitInstruction} />
      ))}
    </DividedRows>
  );
}

/**
 * Lines wrap when a name and an amount do not fit side by side. `marginLeft: 'auto'` then keeps
 * the amount at the right even on a line of its own, where `space-between` would put it at the
 * left.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.SM,
  },
  texts: { flex: 1 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacings.S,
  },
  amount: { marginLeft: 'auto' },
});

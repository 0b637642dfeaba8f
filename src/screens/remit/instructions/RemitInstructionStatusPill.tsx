/*
 * Turns the status of an instruction or an execution into a coloured pill, or into nothing.
 */
import './texts';
import { StyleSheet } from 'react-native';
import type { ActivityStatus, ScheduledRemitStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';

/** For an instruction, or for one of its executions. What is still running has no pill. */
export function RemitInstructionStatusPill({ status }: { status: ScheduledRemitStatus | ActivityStatus }) {
  const t = useTranslation();
  // Plain strings are compared because the status can come from either of two types.
  if (status === 'COMPLETED')
    return (
      <Pill type={PillType.POSITIVE} text={t('remit.instruction.status.completed')} containerStyle={styles.pill} />
    );
  if (status === 'CANCELLED')
    return <Pill type={PillType.FAILED} text={t('remit.instruction.status.cancelled')} containerStyle={styles.pill} />;
  // A refunded execution reads as failed, with the same text and colour.
  if (status === 'FAILED' || status === 'REFUNDED')
    return <Pill type={PillType.NEGATIVE} text={t('remit.instruction.status.failed')} containerStyle={styles.pill} />;
  // A status not named above also ends here, so a new one shows no pill until it gets a branch.
  return null;
}

/**
 * Keeps the pill at its own width in a column, where it could otherwise stretch.
 */
const styles = StyleSheet.create({ pill: { alignSelf: 'center' } });

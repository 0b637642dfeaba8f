import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  PERSONAL_LOAN_APPLICATION_PROGRESS_STATUSES,
  type PersonalLoanApplicationProgress,
} from '#/domain/credit/lendingTypes';

type Props = { currentProgress: PersonalLoanApplicationProgress; glow?: boolean; color: string; activeColor: string };

const STAGES = PERSONAL_LOAN_APPLICATION_PROGRESS_STATUSES;

/** The current stage counts as reached. */
export function PersonalLoanApplicationProgressBar({ currentProgress, glow, color, activeColor }: Props) {
  const t = useTranslation();
  const position = STAGES.indexOf(currentProgress);
  return (
    <View
      accessible
      role="progressbar"
      aria-label={t(`personalLoan.balcon.progress.${currentProgress}.title`)}
      aria-valuemin={0}
      aria-valuemax={STAGES.length}
      aria-valuenow={position + 1}
      style={styles.row}
    >
      {STAGES.map((stage, index) => {
        const backgroundColor = index <= position ? activeColor : color;
        const look = { backgroundColor, opacity: index <= position ? 0.9 : 0.5 };
        return <View key={stage} style={[styles.bar, look, glow && { boxShadow: `0 0 4px ${backgroundColor}` }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.XS },
  bar: { flex: 1, height: 5, borderRadius: 2 },
});

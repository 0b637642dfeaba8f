import { StyleSheet } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Icon } from '#/designKit/icon/Icon';
import type { PersonalLoanApplicationProgress } from '#/domain/credit/lendingTypes';

const { Lending } = Gradients;

const LOOKS = {
  submitted: { icon: 'topUp', colors: Lending.BalconProgressSubmitted },
  documentUpload: { icon: 'switchUp', colors: Lending.BalconProgressDocumentUpload },
  review: { icon: 'search', colors: Lending.BalconProgressReview },
  approve: { icon: 'repaymentSchedule', colors: Lending.BalconProgressApprove },
} as const;

const PROGRESS_ICON_SIDE = 44;

export function PersonalLoanApplicationProgressIcon({ progress }: { progress: PersonalLoanApplicationProgress }) {
  const { icon, colors } = LOOKS[progress];
  return (
    <GradientView colors={colors} start={{ x: 1, y: 1 }} end={{ x: 0, y: 0 }} style={styles.circle}>
      <Icon name={icon} size={22} color={Colors.Primary.white} />
    </GradientView>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: PROGRESS_ICON_SIDE,
    height: PROGRESS_ICON_SIDE,
    borderRadius: PROGRESS_ICON_SIDE / 2,
  },
});

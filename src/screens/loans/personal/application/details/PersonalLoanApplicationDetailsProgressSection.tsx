import '../texts';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import {
  PERSONAL_LOAN_APPLICATION_PROGRESS_STATUSES,
  type PersonalLoanApplicationProgress,
} from '#/domain/credit/lendingTypes';
import { PersonalLoanCard } from '../../common/PersonalLoanCard';
import { PersonalLoanApplicationProgressBar } from '../PersonalLoanApplicationProgressBar';
import { PersonalLoanApplicationProgressIcon } from './PersonalLoanApplicationProgressIcon';

const STAGES = PERSONAL_LOAN_APPLICATION_PROGRESS_STATUSES;

function StageTexts({ stage }: { stage: PersonalLoanApplicationProgress }) {
  const t = useTranslation();
  return (
    <>
      <Text type="H4BoldBlack">{t(`personalLoan.balcon.progress.${stage}.title`)}</Text>
      <Text type="Label1LightGrey700">{t(`personalLoan.balcon.progress.${stage}.description`)}</Text>
    </>
  );
}

function PersonalLoanApplicationDetailsProgressDrawer({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer title={t('personalLoan.balcon.progress.drawer.heading')} isVisible={isVisible} onDismiss={hide}>
      {STAGES.map((stage, index) => (
        <View key={stage} style={styles.entry}>
          <View style={styles.track}>
            <PersonalLoanApplicationProgressIcon progress={stage} />
            {index < STAGES.length - 1 && <View style={styles.line} />}
          </View>
          <PersonalLoanCard containerStyle={styles.card}>
            <StageTexts stage={stage} />
          </PersonalLoanCard>
        </View>
      ))}
    </ScrollViewDrawer>
  );
}

type Props = { currentProgress: PersonalLoanApplicationProgress; isProgressInfoButtonVisible: boolean };

export function PersonalLoanApplicationDetailsProgressSection({ currentProgress, isProgressInfoButtonVisible }: Props) {
  const t = useTranslation();
  const drawer = useIsVisible();
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text type="Label1MediumBlack">{t('personalLoan.balcon.progress.drawer.heading')}</Text>
        {isProgressInfoButtonVisible && <InfoButton onPress={drawer.show} />}
      </View>
      <PersonalLoanApplicationProgressBar
        currentProgress={currentProgress}
        glow={false}
        color={Colors.Supporting.grey300}
        activeColor={Colors.Primary.brand}
      />
      <View style={styles.current}>
        <PersonalLoanApplicationProgressIcon progress={currentProgress} />
        <View style={styles.texts}>
          <StageTexts stage={currentProgress} />
        </View>
      </View>
      <PersonalLoanApplicationDetailsProgressDrawer isVisible={drawer.isVisible} hide={drawer.hide} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacings.SM },
  heading: { flexDirection: 'row', alignItems: 'center' },
  current: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, marginTop: Spacings.XS },
  texts: { flex: 1 },
  entry: { flexDirection: 'row', gap: Spacings.SM, marginHorizontal: Spacings.L },
  track: { alignItems: 'center' },
  line: { flex: 1, width: 1, marginVertical: Spacings.XS, backgroundColor: Colors.Supporting.grey300 },
  card: { flex: 1, padding: Spacings.M, marginBottom: Spacings.M },
});

import { StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { InvestmentsEvents } from '#/core/analytics/AnalyticsEvent';
import { Logger } from '#/core/log/Logger';
import { useTypedSelector } from '#/core/state/hooks';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { InvestmentsSignupState } from '#/domain/investments/signupSteps';
import { InvestmentUserInputTemplate } from '../../profile/inputs/InvestmentUserInputTemplate';
import { useNavigationFlowComms } from '../flow/useNavigationFlowComms';
import '../texts';

const SIGNATURE = 'M12 62 C30 8 44 14 38 44 S34 76 52 50 S74 26 78 46 S92 70 104 44 S128 24 134 46 S152 66 188 34';
/** Uncovers the signature from left to right, as a hand would write it, and rests before it begins again. */
const WRITE = { '0%': { width: '0%' }, '60%': { width: '100%' }, '100%': { width: '100%' } } as const;
const WRITING = { animationName: WRITE, animationDuration: 3500, animationIterationCount: 'infinite' } as const;

function WrittenSignature() {
  const isMotionReduced = useReducedMotion();
  return (
    <View aria-hidden style={styles.paper}>
      <View style={styles.drawing}>
        <Animated.View style={[styles.uncovered, !isMotionReduced && WRITING]}>
          <Svg width={200} height={84} viewBox="0 0 200 84">
            <Path d={SIGNATURE} stroke={Colors.Primary.black} strokeWidth={4} strokeLinecap="round" fill="none" />
          </Svg>
        </Animated.View>
      </View>
      <View style={styles.line} />
    </View>
  );
}

const TIPS: readonly TextKey[] = [
  'investments.onboarding.eSignatureTips.animationTextOne',
  'investments.onboarding.eSignatureTips.animationTextTwo',
];

type Props = { isLoading: boolean; isDisabled: boolean; onPressNext: () => void };

function ESignatureTips({ isLoading, isDisabled, onPressNext }: Props) {
  const t = useTranslation();
  return (
    <InvestmentUserInputTemplate
      title={t('investments.onboarding.eSignatureTips.title')}
      primaryBtn={{ label: t('common.cta.next'), onPress: onPressNext, isLoading, isDisabled }}
    >
      <WrittenSignature />
      {TIPS.map((tip, index) => (
        <View key={tip} style={styles.tip}>
          <Text type="H4BoldBrand" hasTabularFigures>
            {index + 1}
          </Text>
          <Text type="BodyLightBlack">{t(tip)}</Text>
        </View>
      ))}
    </InvestmentUserInputTemplate>
  );
}

export function OnboardingESignatureTips() {
  const { isLoading, currentState } = useTypedSelector((state) => state.investments.signup);
  const { onNavigateToNextState } = useNavigationFlowComms();

  function goOn() {
    Logger.addBreadcrumb({ category: 'INVESTMENTS', message: InvestmentsEvents.OnboardingESignatureTipsNext });
    onNavigateToNextState();
  }
  return (
    <ESignatureTips
      isLoading={isLoading}
      isDisabled={currentState !== InvestmentsSignupState.E_SIGNATURE_TIPS}
      onPressNext={goOn}
    />
  );
}

const styles = StyleSheet.create({
  paper: {
    alignItems: 'center',
    marginHorizontal: Spacings.L,
    marginVertical: Spacings.L,
    paddingVertical: Spacings.XXL,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.selection,
  },
  drawing: { width: 200 },
  uncovered: { width: '100%', overflow: 'hidden' },
  line: { width: 232, height: 1, backgroundColor: Colors.Supporting.grey500 },
  tip: { flexDirection: 'row', gap: Spacings.M, marginHorizontal: Spacings.L, marginBottom: Spacings.M },
});

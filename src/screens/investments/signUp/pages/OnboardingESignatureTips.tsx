/*
 * Shows a looping animation on how to sign, with its placeholders filled by translated texts,
 * before the signature step. The outer component reads the signup state and handles the press,
 * while the inner one just renders what it is given. Pressing next leaves a breadcrumb and then
 * asks the flow to move on.
 */
import { StyleSheet } from 'react-native';
import { animations } from '#/assets/animations/animations';
import { InvestmentsEvents } from '#/core/analytics/AnalyticsEvent';
import { Logger } from '#/core/log/Logger';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { LottieAnimation } from '#/designKit/lottie/LottieAnimation';
import { useLottieDocument } from '#/designKit/lottie/useLottieDocument';
import { InvestmentsSignupState } from '#/domain/investments/signupSteps';
import { InvestmentUserInputTemplate } from '../../profile/inputs/InvestmentUserInputTemplate';
import { useNavigationFlowComms } from '../flow/useNavigationFlowComms';
import '../texts';
import { useTranslatedLottie } from './useTranslatedLottie';

type Props = { isLoading: boolean; isDisabled: boolean; onPressNext: () => void };

function ESignatureTips({ isLoading, isDisabled, onPressNext }: Props) {
  const t = useTranslation();
  // The keys must match the placeholders written in the animation file, or they stay visible in
  // it. The same texts are joined for the aria-label, so a screen reader gets what the animation
  // shows.
  const tips = {
    '{{TEXT_1}}': t('investments.onboarding.eSignatureTips.animationTextOne'),
    '{{TEXT_2}}': t('investments.onboarding.eSignatureTips.animationTextTwo'),
  };
  // While the document is undefined the translation is undefined as well, and the page renders
  // around an animation without a source.
  const { translatedLottieJSON } = useTranslatedLottie(useLottieDocument(animations.eSignatureTips), tips);
  return (
    <InvestmentUserInputTemplate
      title={t('investments.onboarding.eSignatureTips.title')}
      primaryBtn={{ label: t('common.cta.next'), onPress: onPressNext, isLoading, isDisabled }}
    >
      <LottieAnimation
        source={translatedLottieJSON}
        isLooping
        aria-label={Object.values(tips).join(', ')}
        style={styles.animation}
      />
    </InvestmentUserInputTemplate>
  );
}

export function OnboardingESignatureTips() {
  // The button works only while this page is the current step. Once the state has moved on, a
  // further press on the page cannot advance the flow a second time.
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

/**
 * The height follows from the width: 360 wide gives 360 high.
 */
const styles = StyleSheet.create({ animation: { width: '100%', aspectRatio: 1 } });

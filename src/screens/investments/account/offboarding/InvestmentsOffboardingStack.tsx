import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { resetOffboardingState } from '../../state/offboardingState';
import { InvestmentsOffboardingState, statesWithBackButton } from '../../state/offboardingSteps';
import { gotoPreviousStepOffboarding } from './offboardingActions';
import {
  InvestmentsOffboardingInfoScreen,
  InvestmentsOffboardingProcessingScreen,
  InvestmentsOffboardingStartScreen,
  InvestmentsOffboardingValidationFailureScreen,
  InvestmentsOffboardingValidationSuccessScreen,
} from './offboardingScreens';
import './texts';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';

const SCREENS: Record<InvestmentsOffboardingState, () => React.ReactNode> = {
  START: InvestmentsOffboardingStartScreen,
  INFO: InvestmentsOffboardingInfoScreen,
  VALIDATION_SUCCESS: InvestmentsOffboardingValidationSuccessScreen,
  VALIDATION_FAILURE: InvestmentsOffboardingValidationFailureScreen,
  PROCESSING: InvestmentsOffboardingProcessingScreen,
};

function InvestmentsOffboardingNavBar({ onBack }: { onBack: () => void }) {
  const t = useTranslation();
  const { currentStep, isLoading } = useTypedSelector((state) => state.investments.offboarding);
  const isFirst = currentStep === InvestmentsOffboardingState.START;
  return (
    <TopNavBar
      centerComponent={t('investments.offboarding.navBar')}
      leftComponent={{ icon: isFirst ? 'close' : 'chevronBack', isDisabled: isLoading, onPress: onBack }}
    />
  );
}

/** The closing of the investment account, from its first step each time it opens. */
export function InvestmentsOffboardingStack() {
  const dispatch = useTypedDispatch();
  const { currentStep } = useTypedSelector((state) => state.investments.offboarding);
  const [hasBegun, setHasBegun] = useState(false);
  const step = useStepFocus(currentStep);
  const canGoBack = statesWithBackButton.includes(currentStep);
  const goBack = () => dispatch(gotoPreviousStepOffboarding());
  useBackHandler({ backHandler: () => canGoBack && goBack() });

  useEffect(() => {
    dispatch(resetOffboardingState());
    setHasBegun(true);
  }, [dispatch]);

  const Screen = SCREENS[currentStep];
  return (
    <View style={styles.flow}>
      {canGoBack && <InvestmentsOffboardingNavBar onBack={goBack} />}
      <View ref={step} style={styles.flow}>
        {hasBegun && <Screen />}
      </View>
      <DoubleTapShield key={currentStep} />
    </View>
  );
}

const styles = StyleSheet.create({ flow: { flex: 1 } });

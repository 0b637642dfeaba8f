import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { isLoggedInSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { canGoBackSelector, setPreviousState } from '#/domain/onboarding/stateMachine';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { useResumeLocationCheck } from '../confirmation/locationCheck';
import { FlowBarContext } from './flowBar';
import { OnboardingNavBar } from './OnboardingNavBar';
import { stepScreens } from './stepScreens';
import { useFlowMenu } from './useFlowMenu';

const STEPS_WITHOUT_BAR: readonly OnboardingStates[] = [
  OnboardingStates.FEW_MORE_STEPS,
  OnboardingStates.NOT_APPLICABLE,
];

export function SignupFlowScreen() {
  const dispatch = useTypedDispatch();
  const currentState = useTypedSelector(({ onboarding }) => onboarding.currentState);
  const isBusy = useTypedSelector(({ onboarding }) => onboarding.isLoadingApi);
  const canGoBack = useTypedSelector(canGoBackSelector);
  const canResume = useTypedSelector(isLoggedInSelector);
  const { openMenu, askToLeave, overlays } = useFlowMenu();
  const locationAlert = useResumeLocationCheck();

  const goBack = () => (canGoBack ? dispatch(setPreviousState()) : askToLeave());
  const [isBarHidden, setIsBarHidden] = useState(false);
  useBackHandler({ backHandler: () => isBusy || isBarHidden || goBack() });

  const view = useStepFocus(currentState);
  const CurrentStep = stepScreens[currentState];

  return (
    <View style={styles.page}>
      {!isBarHidden && !STEPS_WITHOUT_BAR.includes(currentState) && (
        <OnboardingNavBar
          showProgressBar
          canGoBack={canGoBack || !canResume}
          leftIcon={canGoBack ? 'chevronBack' : 'close'}
          onBackPress={goBack}
          onMorePress={openMenu}
          isDisabled={isBusy}
        />
      )}
      <View ref={view} style={styles.step}>
        <FlowBarContext value={setIsBarHidden}>{CurrentStep && <CurrentStep key={currentState} />}</FlowBarContext>
        <DoubleTapShield key={currentState} />
      </View>
      {overlays}
      {locationAlert}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Primary.white }, step: { flex: 1 } });

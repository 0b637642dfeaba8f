import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { InvestmentsSignupState } from '#/domain/investments/signupSteps';
import { useTrackInvestmentView } from '../common/useTrackInvestmentView';
import { getDevicePosition } from './flow/getDevicePosition';
import { exitWithoutForm, initializeOnboarding } from './flow/signupActions';
import { SignupBar } from './SignupBar';
import { renderCurrentInput, STATE_SCREEN_MAPPING } from './signupPages';
import { InvestmentsTravelRecordUploadFlowScreen } from './travelRecord/InvestmentsTravelRecordUploadFlowScreen';

function SignupPages() {
  const currentState = useTypedSelector((state) => state.investments.signup.currentState);
  useTrackInvestmentView(currentState ? STATE_SCREEN_MAPPING[currentState] : '');

  return (
    <View style={styles.screen}>
      {/* That page can make way for another, its bar included. */}
      {currentState !== InvestmentsSignupState.E_SIGNATURE && <SignupBar />}
      {renderCurrentInput(currentState)}
    </View>
  );
}

/** The bank begins no form for a customer who has an account by now, perhaps from another phone. */
const isFormMissing = (): AppThunk<boolean> => (_, getState) => {
  const { onboardingFormId, isLoading } = getState().investments.signup;
  return !onboardingFormId && !isLoading;
};

/** Whoever opens it may have begun or resumed the form already. */
export function InvestmentsSignupScreen() {
  const dispatch = useTypedDispatch();
  const { onboardingFormId, shouldShowTravelRecordUploadFlow } = useTypedSelector((state) => state.investments.signup);
  const [hasFailed, setHasFailed] = useState(false);
  const runInFront = useRunInFront();

  async function begin() {
    setHasFailed(false);
    try {
      await dispatch(initializeOnboarding(getDevicePosition()));
      if (dispatch(isFormMissing())) runInFront(() => void dispatch(exitWithoutForm()).catch(() => setHasFailed(true)));
    } catch {
      setHasFailed(true);
    }
  }
  const beginOnce = useEffectEvent(() => {
    if (!onboardingFormId) void begin();
  });
  useEffect(() => beginOnce(), []);

  if (!onboardingFormId) return hasFailed ? <FullscreenError withNavbar refetch={begin} /> : <FullscreenLoadingWheel />;
  return shouldShowTravelRecordUploadFlow ? <InvestmentsTravelRecordUploadFlowScreen /> : <SignupPages />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });

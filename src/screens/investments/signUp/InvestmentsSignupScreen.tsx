import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { InvestmentsSignupState } from '#/domain/investments/signupSteps';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { useTrackInvestmentView } from '../common/useTrackInvestmentView';
import { InvestmentHandledGqlErrorCodes } from './account/InvestmentAccountErrorCodes';
import { describeRefusal } from './describeRefusal';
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
      <DoubleTapShield key={`after ${currentState}`} />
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
  const [failure, setFailure] = useState<{ error: unknown }>();
  const runInFront = useRunInFront();
  const t = useTranslation();

  async function begin() {
    setFailure(undefined);
    try {
      await dispatch(initializeOnboarding(getDevicePosition()));
      if (dispatch(isFormMissing()))
        runInFront(() => void dispatch(exitWithoutForm()).catch((error) => setFailure({ error })));
    } catch (error) {
      setFailure({ error });
    }
  }
  const beginOnce = useEffectEvent(() => {
    if (!onboardingFormId) void begin();
  });
  useEffect(() => beginOnce(), []);

  if (!onboardingFormId) {
    if (!failure) return <FullscreenLoadingWheel withNavbar />;
    // The bank says no to this customer, whatever they answer: there is nothing to try again.
    const isRefused = toAppError(failure.error).errorCode === InvestmentHandledGqlErrorCodes.notOpened;
    return <FullscreenError withNavbar {...(isRefused ? describeRefusal(t, failure.error) : { refetch: begin })} />;
  }
  return shouldShowTravelRecordUploadFlow ? <InvestmentsTravelRecordUploadFlowScreen /> : <SignupPages />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });

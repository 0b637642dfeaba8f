import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { investmentsSignupOrder } from '#/store/investments/signupSteps';
import { useTrackInvestmentView } from '../common/useTrackInvestmentView';
import { gotoPreviousPage } from './flow/movement';
import { exitSignupFlow, initializeOnboarding } from './flow/signupActions';
import { useSignupMoreMenu } from './signupMenus';
import { renderCurrentInput, STATE_SCREEN_MAPPING } from './signupPages';
import { InvestmentsTravelRecordUploadFlowScreen } from './travelRecord/InvestmentsTravelRecordUploadFlowScreen';
import './texts';

function SignupPages() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentState, isLoading } = useTypedSelector((state) => state.investments.signup);
  const { showMoreMenu, moreMenuModalComponent } = useSignupMoreMenu(currentState);
  useTrackInvestmentView(currentState ? STATE_SCREEN_MAPPING[currentState] : '');

  function goBack() {
    if (!isLoading && !dispatch(gotoPreviousPage())) void dispatch(exitSignupFlow());
  }
  useBackHandler({ backHandler: goBack });

  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={{ ...BackButtonProps, onPress: goBack }}
        centerComponent={t('investments.onboarding.title')}
        rightComponent={{ icon: 'moreHz', onPress: showMoreMenu }}
        progress={
          currentState ? (investmentsSignupOrder.indexOf(currentState) + 1) / investmentsSignupOrder.length : undefined
        }
      />
      {renderCurrentInput(currentState)}
      {moreMenuModalComponent}
    </View>
  );
}

/** Whoever opens it may have begun or resumed the form already. */
export function InvestmentsSignupScreen() {
  const dispatch = useTypedDispatch();
  const { onboardingFormId, shouldShowTravelRecordUploadFlow } = useTypedSelector((state) => state.investments.signup);
  const [hasFailed, setHasFailed] = useState(false);

  async function begin() {
    setHasFailed(false);
    await dispatch(initializeOnboarding()).catch(() => setHasFailed(true));
  }
  const beginOnce = useEffectEvent(() => {
    if (!onboardingFormId) void begin();
  });
  useEffect(() => beginOnce(), []);

  if (!onboardingFormId) return hasFailed ? <FullscreenError withNavbar refetch={begin} /> : <FullscreenLoadingWheel />;
  return shouldShowTravelRecordUploadFlow ? <InvestmentsTravelRecordUploadFlowScreen /> : <SignupPages />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Primary.white } });

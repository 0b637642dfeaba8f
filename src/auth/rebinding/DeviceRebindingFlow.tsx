import './texts';
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openHelp } from '#/auth/login/openHelp';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { Spacings } from '#/designKit/theme/Spacings';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { cancelRebinding, retryRebindingFlow } from './actions/leave';
import { HKIDInputScreen } from './pages/HKIDInputScreen';
import { IntroductionScreen } from './pages/IntroductionScreen';
import { NonHKIDInputScreen } from './pages/NonHKIDInputScreen';
import { AppTrackingScreen, BiometricEnrolmentScreen, PushNotificationScreen } from './pages/optionalSteps';
import { RebindingNewPasscodeScreen } from './pages/RebindingNewPasscodeScreen';
import { RebindingPasscodeScreen } from './pages/RebindingPasscodeScreen';
import { RebindingSmsCodeScreen } from './pages/RebindingSmsCodeScreen';
import { SecondAvailableAuthenticatorsScreen } from './pages/SecondAvailableAuthenticatorsScreen';
import { FirstFactorSelfieScreen, SecondFactorSelfieScreen } from './pages/selfieSteps';
import { VideoRebindingRequestScreen } from './pages/VideoRebindingRequestScreen';
import { useRebindingSuccessful } from './useRebindingSuccessful';

const STEPS: Record<RebindingStep, { Page: ComponentType; progress: number }> = {
  INTRODUCTION: { Page: IntroductionScreen, progress: 0 },
  STEP_1_HKID_INPUT: { Page: HKIDInputScreen, progress: 0.15 },
  STEP_1_ID_INPUT: { Page: NonHKIDInputScreen, progress: 0.15 },
  STEP_2_PASSCODE: { Page: RebindingPasscodeScreen, progress: 0.35 },
  STEP_2_SELFIE: { Page: FirstFactorSelfieScreen, progress: 0.35 },
  STEP_REQUEST_VIDEO_CALL: { Page: VideoRebindingRequestScreen, progress: 0.5 },
  STEP_3_ALTERNATIVES: { Page: SecondAvailableAuthenticatorsScreen, progress: 0.5 },
  STEP_3_SMS_OTP: { Page: RebindingSmsCodeScreen, progress: 0.6 },
  STEP_3_SELFIE: { Page: SecondFactorSelfieScreen, progress: 0.6 },
  STEP_3_ELDERLY_CS_VIDEO: { Page: VideoRebindingRequestScreen, progress: 0.7 },
  STEP_SET_NEW_PASSCODE: { Page: RebindingNewPasscodeScreen, progress: 0.75 },
  STEP_4_PUSH_NOTIFICATION: { Page: PushNotificationScreen, progress: 0.85 },
  STEP_4_IDFA: { Page: AppTrackingScreen, progress: 0.9 },
  STEP_4_BIOMETRIC: { Page: BiometricEnrolmentScreen, progress: 0.95 },
};

/** A stray back press may end the flow only while it costs the customer nothing. */
const LEFT_BY_BACK_BUTTON: readonly RebindingStep[] = [
  RebindingStep.INTRODUCTION,
  RebindingStep.STEP_1_HKID_INPUT,
  RebindingStep.STEP_1_ID_INPUT,
];

export function DeviceRebindingFlow() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const currentStep = useTypedSelector((state) => state.rebinding.currentStep);
  const isFullScreenLoading = useTypedSelector((state) => state.rebinding.isFullScreenLoading);
  const isSessionExpiredVisible = useTypedSelector((state) => state.rebinding.isSessionExpiredVisible);
  const isLoadingApi = useTypedSelector((state) => state.auth.isLoadingApi);
  const isBound = useTypedSelector((state) => state.auth.customerId !== null);
  const { rebindingSuccessModal } = useRebindingSuccessful();

  // A page that came in under the loading overlay could not give its field the focus, so it waits.
  const [coveredStep, setCoveredStep] = useState<RebindingStep>();
  if (isFullScreenLoading && coveredStep === undefined) setCoveredStep(currentStep);
  const step = coveredStep ?? currentStep;

  const cancel = () => void dispatch(cancelRebinding());
  useBackHandler({ backHandler: LEFT_BY_BACK_BUTTON.includes(step) && !isFullScreenLoading ? cancel : undefined });

  useEffect(() => {
    if (isBound) void preloadScreens(SwitchRoutes.LoggedInStack);
  }, [isBound]);

  const { Page, progress } = STEPS[step];

  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={{ icon: 'close', isHidden: isBound, isDisabled: isLoadingApi, onPress: cancel }}
        centerComponent={t('iam.deviceRebinding.title')}
        rightComponent={{ icon: 'help2', isHidden: isBound, isDisabled: isLoadingApi, onPress: openHelp }}
        progress={progress}
      />
      <View style={styles.page}>
        <Page key={step} />
      </View>
      {rebindingSuccessModal}
      <PopupAlert
        isVisible={isSessionExpiredVisible}
        title={t('iam.deviceRebinding.sessionExpired.title')}
        description={t(
          // The answer to it may have been lost.
          step === RebindingStep.STEP_SET_NEW_PASSCODE
            ? 'iam.deviceRebinding.sessionExpired.newPasscode'
            : 'iam.deviceRebinding.sessionExpired.description',
        )}
        primaryButton={{
          label: t('iam.deviceRebinding.sessionExpired.retry'),
          onPress: () => void dispatch(retryRebindingFlow()),
        }}
        secondaryButton={{ label: t('common.cta.cancel'), onPress: cancel }}
      />
      <FullScreenLoadingOverlay isVisible={isFullScreenLoading} afterDismiss={() => setCoveredStep(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  page: { flex: 1, paddingTop: Spacings.M },
});

import '../texts';
import { ExplanationPage } from '#/auth/factorPages/ExplanationPage';
import { canRequestTracking } from '#/core/device/permissions';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  deviceRebindingEnrollBiometry,
  deviceRebindingIDFAMarketingTracking,
  deviceRebindingPushNotificationV2,
  deviceRebindingSuccessfulCompleted,
} from '../actions/completion';

const useIsBusy = () => useTypedSelector((state) => state.auth.isLoadingApi);

export function PushNotificationScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsBusy();

  async function answer(enablePush: boolean) {
    await dispatch(
      deviceRebindingPushNotificationV2({ shouldShowAppTracking: await canRequestTracking(), enablePush, t }),
    );
  }

  return (
    <ExplanationPage
      picture="onboardingPushNotifications"
      title={t('iam.deviceRebinding.push.title')}
      description={t('iam.deviceRebinding.push.description')}
      primaryBtn={{ label: t('iam.deviceRebinding.push.cta'), isLoading: isBusy, onPress: () => answer(true) }}
      tertiaryBtn={{ label: t('common.notNow'), isDisabled: isBusy, onPress: () => answer(false) }}
    />
  );
}

export function AppTrackingScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsBusy();

  return (
    <ExplanationPage
      picture="promotions"
      title={t('iam.deviceRebinding.tracking.title')}
      description={t('iam.deviceRebinding.tracking.description')}
      primaryBtn={{
        label: t('common.cta.continue'),
        isLoading: isBusy,
        onPress: () => void dispatch(deviceRebindingIDFAMarketingTracking()),
      }}
    />
  );
}

export function BiometricEnrolmentScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isBusy = useIsBusy();

  return (
    <ExplanationPage
      picture="biometrics"
      title={t('iam.deviceRebinding.biometric.title')}
      description={t('iam.deviceRebinding.biometric.description')}
      primaryBtn={{
        label: t('iam.deviceRebinding.biometric.cta'),
        isLoading: isBusy,
        onPress: () => void dispatch(deviceRebindingEnrollBiometry(t)),
      }}
      tertiaryBtn={{
        label: t('common.skip'),
        isDisabled: isBusy,
        onPress: () => dispatch(deviceRebindingSuccessfulCompleted()),
      }}
    />
  );
}

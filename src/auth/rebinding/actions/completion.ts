import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonErrorCodes } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService } from '#/auth/authenticator/DaonService';
import { enrollFidoWithCis } from '#/auth/identity/enrollFidoWithCis';
import { showBiometricSetupAlert, storeBioLoginMethod } from '#/auth/login/biometrics';
import { checkIsLoginBlockedByMaintenanceOrForceUpgrade } from '#/auth/login/checkIsLoginBlockedByMaintenanceOrForceUpgrade';
import { completeLogin } from '#/auth/login/completeLogin';
import { RebindingStep } from '#/auth/rebinding/RebindingStep';
import { resetRebinding, setCurrentStep, setIsSuccessModalVisible } from '#/auth/rebinding/rebindingSlice';
import { whileLoadingApi } from '#/auth/session/whileLoadingApi';
import { checkAndUpdateAdTracking } from '#/core/analytics/adTracking';
import { AdjustEvents } from '#/core/analytics/vendors/AdjustEvents';
import { AdjustInstance } from '#/core/analytics/vendors/AdjustInstance';
import { enablePushNotification } from '#/core/device/enablePushNotification';
import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { ErrorService } from '#/core/errors/ErrorService';
import { LocalNotificationId, LocalNotificationService } from '#/core/localNotifications/LocalNotificationService';
import { setAutomaticBioLogin } from '#/core/state/authSlice';
import type { AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import {
  PushNotificationSettingsUpdate,
  updateCustomerPushNotificationsPreference,
} from '#/domain/customer/pushPreferences';
import { breadcrumb, withFullScreenLoading } from './shared';

export const deviceRebindingSuccessfulCompleted = () => setIsSuccessModalVisible(true);

async function hasOpenBiometric(): Promise<boolean> {
  const biometrics = await Promise.all([
    DaonService.getSupportedAuthenticator(AuthenticatorName.FACE_ID),
    DaonService.getSupportedAuthenticator(AuthenticatorName.TOUCH_ID),
  ]);
  return biometrics.some((biometric) => biometric && !biometric.isRegistered);
}

/** The optional steps go on only while there is a biometric to enrol at their end. */
const goToOptionalStep =
  (step: RebindingStep): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch((await hasOpenBiometric()) ? setCurrentStep(step) : deviceRebindingSuccessfulCompleted());
  };

type PushAnswer = {
  shouldShowAppTracking: boolean;
  enablePush: boolean;
  t: TranslationFunction;
  /** Runs in place of moving on when push ends up off. */
  onDisabled?: () => void;
};

export const deviceRebindingPushNotificationV2 = ({ shouldShowAppTracking, enablePush, t, onDisabled }: PushAnswer) =>
  whileLoadingApi(async (dispatch) => {
    const { isEnabled, hasOpenedSettings } = enablePush
      ? await enablePushNotification(t)
      : { isEnabled: false, hasOpenedSettings: false };
    // The customer decides in the system's settings, and answers again on their return.
    if (hasOpenedSettings) return;

    if (isEnabled)
      await dispatch(updateCustomerPushNotificationsPreference(PushNotificationSettingsUpdate.ENABLE_PUSH));
    if (!enablePush)
      await dispatch(updateCustomerPushNotificationsPreference(PushNotificationSettingsUpdate.DISABLE_PUSH));

    if (!isEnabled && onDisabled) return onDisabled();
    await dispatch(
      goToOptionalStep(shouldShowAppTracking ? RebindingStep.STEP_4_IDFA : RebindingStep.STEP_4_BIOMETRIC),
    );
  });

export const deviceRebindingIDFAMarketingTracking = () =>
  whileLoadingApi(async (dispatch) => {
    await dispatch(checkAndUpdateAdTracking());
    await dispatch(goToOptionalStep(RebindingStep.STEP_4_BIOMETRIC));
  });

export const deviceRebindingEnrollBiometry = (t: TranslationFunction) =>
  whileLoadingApi(async (dispatch, getState) => {
    if (!getState().auth.idToken) throw new AppError(AuthAppErrorCodes.generic, { debugMessage: 'No idToken found' });
    breadcrumb('Enroll biometry');
    DaonService.loadTranslations(t);

    try {
      await dispatch(storeBioLoginMethod(await enrollFidoWithCis()));
      dispatch(setAutomaticBioLogin(false));
      dispatch(deviceRebindingSuccessfulCompleted());
    } catch (error) {
      await ErrorService.handleErrors(error, {
        [DaonErrorCodes.UserCancelAction]: undefined,
        [DaonErrorCodes.BiometricNotAllowed]: () => showBiometricSetupAlert(t),
      });
    }
  });

export const finishedRebinding = () =>
  whileLoadingApi(
    withFullScreenLoading(async (dispatch) => {
      breadcrumb('Finished rebinding and start login customer');
      const isLoggedIn = await dispatch(completeLogin(dispatch(checkIsLoginBlockedByMaintenanceOrForceUpgrade())));
      AdjustInstance.trackEvent(AdjustEvents.AppLoggedIn);
      dispatch(resetRebinding());

      if (isLoggedIn) await LocalNotificationService.cancel(LocalNotificationId.RESUME_ONBOARDING_NOTIFICATION);
      else breadcrumb('Login aborted by showing ForceUpdateScreen/ MaintenanceScreen');
    }),
  );

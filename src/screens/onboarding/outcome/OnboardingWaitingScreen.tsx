/*
 * Covers the wait after the application was sent: first the in-progress page, then a holding page
 * once the waiting-time hook asks for it. The holding page invites the applicant to allow
 * notifications if they are off, and otherwise only lets them leave.
 */
import './texts';
import { useLogOutButton } from '#/auth/session/useLogOutButton';
import { HoldingTemplate } from '#/components/waitingScreen/HoldingTemplate';
import { useTranslation } from '#/core/texts/useTranslation';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { KorvelSharedLibrary } from '#/platform/sharedLibrary/KorvelSharedLibrary';
import { usePushNotification } from '../success/usePushNotification';
import { OnboardingInProgress } from './OnboardingInProgress';
import { usePostOnboardingPolling } from './usePostOnboardingPolling';
import { useCustomerStatusPolling, useIdvRetriesPolling, useOnboardingPostSubmittingWaitingTime } from './waitingHooks';

function HoldingScreen() {
  const t = useTranslation();
  const { pushNotificationsAreEnabled, onPressActivatePushNotification, activatePushNotificationLoading } =
    usePushNotification();
  const title = t('postOnboarding.holding.title');
  const description = t('postOnboarding.holding.description');
  // Called on Android too, where its result goes unused, because a hook has to run on every
  // render.
  const logOut = useLogOutButton();
  // Only Android lets an app close itself.
  const quit = IS_ANDROID ? { label: t('common.cta.quitApp'), onPress: () => KorvelSharedLibrary.exitApp() } : logOut;

  // Leaving is the main button only when notifications are on. Otherwise allowing them takes that
  // place, leaving becomes the tertiary button, and a tip follows the description after a blank
  // line.
  if (pushNotificationsAreEnabled) return <HoldingTemplate title={title} description={description} primaryBtn={quit} />;
  return (
    <HoldingTemplate
      title={title}
      description={`${description}\n\n${t('postOnboarding.holding.allowNotificationTip')}`}
      primaryBtn={{
        label: t('postOnboarding.holding.allowNotificationCta'),
        isLoading: activatePushNotificationLoading,
        onPress: onPressActivatePushNotification,
      }}
      tertiaryBtn={quit}
    />
  );
}

export function OnboardingWaitingScreen() {
  const { showHoldingScreen } = useOnboardingPostSubmittingWaitingTime();
  // The polling belongs to this parent and not to the two pages, so swapping one for the other
  // does not unmount it.
  useCustomerStatusPolling();
  useIdvRetriesPolling();
  usePostOnboardingPolling();

  return showHoldingScreen ? <HoldingScreen /> : <OnboardingInProgress />;
}

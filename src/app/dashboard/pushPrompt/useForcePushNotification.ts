import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { pushMessaging } from '#/platform/push/pushMessaging';
import { useTurnOverHome } from '../prompts/useTurnOverHome';
import { choosePushPrompt } from './pushPromptRules';
import { useForcePushNotificationPopupAlert } from './useForcePushNotificationPopupAlert';
import { useForcePushNotificationTooltip } from './useForcePushNotificationTooltip';
import { usePushNotificationData } from './usePushNotificationData';

type Options = {
  /** Something has opened over the home screen by itself. */
  overlayVisible: boolean;
  /** It is not known yet whether anything will. */
  isOverlayLoading: boolean;
};

/** Asks customers who get no notifications to turn them on, after everything else that wants their attention. */
export function useForcePushNotification({ overlayVisible, isOverlayLoading }: Options) {
  const { isLoading: isLoadingFacts, ...facts } = usePushNotificationData({ skip: isOverlayLoading });
  const isLoading = overlayVisible || isOverlayLoading || isLoadingFacts;
  const prompt = choosePushPrompt(facts, !IS_ANDROID || pushMessaging.isSupported());

  const tooltip = useForcePushNotificationTooltip({ isLoading, shouldShowTooltip: prompt === 'tooltip' });
  const { jsxForcePushNotificationPopupAlert, wasPopupShown } = useForcePushNotificationPopupAlert({
    isLoading: isLoading || !tooltip.isAllRegisteredTooltipsShown,
    shouldShowPopup: prompt === 'popup',
    shouldAdjustPreferences: facts.isPushEnabled && !facts.isNotificationPermissionEnabled,
  });

  return {
    // Whoever has just answered the popup is not asked again in the same visit.
    isTooltipVisible: useTurnOverHome(tooltip.isVisible && !wasPopupShown),
    hideTooltip: tooltip.hide,
    jsxForcePushNotificationPopupAlert,
  };
}

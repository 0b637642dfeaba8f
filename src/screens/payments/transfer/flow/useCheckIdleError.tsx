/*
 * Counts down while a screen is idle and then shows a popup whose only way out is back to the
 * previous screen. Each render and each user activity starts the count again through the same
 * timer.
 */
import '#/core/errors/texts';
import '#/domain/payments/transfers/errors/texts';
import { useEffect, useEffectEvent, useRef } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { onUserActivity } from '#/platform/userActivity/userActivity';

const IDLE_TIME = 120_000;

/** Ends a flow in which nothing was touched, typed or drawn anew for two minutes. */
export function useCheckIdleError(shouldCheckIdle = false) {
  const t = useTranslation();
  const popup = useIsVisible();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function arm() {
    // Without this, an earlier countdown would still run out. When checking is off, the old timer
    // is cleared and none follows.
    clearTimeout(timer.current);
    if (shouldCheckIdle) timer.current = setTimeout(popup.show, IDLE_TIME);
  }

  // No dependency list on purpose: it has to run after each render.
  useEffect(() => {
    arm();
    return () => clearTimeout(timer.current);
  });
  // Sees the latest shouldCheckIdle, so the subscription below can be made once.
  const noteActivity = useEffectEvent(arm);
  useEffect(() => onUserActivity(() => noteActivity()), []);

  function leave() {
    // A call after the popup has closed must not go back a second screen.
    if (!popup.isVisible) return;
    popup.hide();
    NavigationService.goBack();
  }

  return {
    isIdle: popup.isVisible,
    idleErrorModal: (
      <PopupAlert
        isVisible={popup.isVisible}
        opensByItself
        title={t('payment.errors.IDLE_TIMEOUT.title')}
        description={t('payment.errors.IDLE_TIMEOUT.description')}
        primaryButton={{ label: t('common.general.errorDialog.button.closeLabel'), onPress: leave }}
        onCancel={leave}
      />
    ),
  };
}

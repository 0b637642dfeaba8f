import { useEffect, useState } from 'react';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useIsHomeFree } from '../prompts/useIsHomeFree';
import { TurnOnPushPopup } from './TurnOnPushPopup';
import { useTurnOnPopupLastShown } from './useTurnOnPopupLastShown';

type Options = { isLoading: boolean; shouldShowPopup: boolean; shouldAdjustPreferences: boolean };

/** Once up, the popup stays until it is answered: turning notifications on ends the reason for it. */
export function useForcePushNotificationPopupAlert({ isLoading, shouldShowPopup, shouldAdjustPreferences }: Options) {
  const lastShown = useTurnOnPopupLastShown();
  const isHomeFree = useIsHomeFree();
  const [phase, setPhase] = useState<'waiting' | 'up' | 'answered'>('waiting');
  const [isBlocked, setIsBlocked] = useState(false);

  const isDue = !isLoading && !lastShown.isLoading && shouldShowPopup && lastShown.isNDayAfterTurnPopupLastShown;
  if (phase === 'waiting' && isDue && isHomeFree) {
    setPhase('up');
    setIsBlocked(shouldAdjustPreferences);
  }

  const isVisible = phase === 'up';
  useEffect(() => {
    if (!isVisible) return;
    void setItem(AsyncStorageKeys.FORCE_PUSH_NOTIFICATION_TURN_ON_POPUP_LAST_SHOWN_AT, new Date().toISOString());
  }, [isVisible]);

  return {
    wasPopupShown: phase !== 'waiting',
    jsxForcePushNotificationPopupAlert: (
      <TurnOnPushPopup isVisible={isVisible} shouldAdjustPreferences={isBlocked} onClose={() => setPhase('answered')} />
    ),
  };
}

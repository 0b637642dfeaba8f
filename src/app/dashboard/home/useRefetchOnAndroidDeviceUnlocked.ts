import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { KorvelSharedLibrary } from '#/platform/sharedLibrary/KorvelSharedLibrary';
import {
  KorvelSharedLibraryEvents,
  useKorvelSharedLibraryEventListener,
} from '#/platform/sharedLibrary/useKorvelSharedLibraryEventListener';

const MAX_REFETCHES = 6;

/** Whoever unlocks their phone over the home screen finds it up to date. */
export function useRefetchOnAndroidDeviceUnlocked(): void {
  const listener = useKorvelSharedLibraryEventListener(KorvelSharedLibraryEvents.OnDeviceLocked, {
    enabled: IS_ANDROID,
  });
  const setupEventListener = useEffectEvent(listener.setupEventListener);
  const releaseEventListener = useEffectEvent(listener.releaseEventListener);
  const isFocused = useIsFocused();
  const isOutdated = useRef(false);

  // A form that lies above would begin again with its query, and lose what the customer has entered.
  const refresh = useEffectEvent(() => {
    isOutdated.current = !isFocused;
    // Each query tells its own screen how it went.
    if (isFocused) apolloClient.reFetchObservableQueries().catch(() => undefined);
  });

  useEffect(() => {
    if (isFocused && isOutdated.current) refresh();
  }, [isFocused]);

  useEffect(() => {
    if (!IS_ANDROID) return;
    let refetchesLeft = MAX_REFETCHES;
    let wasLocked: boolean | undefined;

    setupEventListener((isLocked) => {
      if (refetchesLeft === 0) return;
      if (wasLocked && !isLocked) {
        refetchesLeft -= 1;
        refresh();
      }
      wasLocked = isLocked;
    });
    KorvelSharedLibrary.checkDeviceLocked().then(
      // An event that came meanwhile is newer than this answer.
      (isLocked) => {
        wasLocked ??= isLocked;
      },
      () => undefined,
    );
    return () => releaseEventListener();
  }, []);
}

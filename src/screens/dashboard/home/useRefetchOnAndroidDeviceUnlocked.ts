import { useEffect, useEffectEvent } from 'react';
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

  useEffect(() => {
    if (!IS_ANDROID) return;
    let refetchesLeft = MAX_REFETCHES;
    let wasLocked: boolean | undefined;

    setupEventListener((isLocked) => {
      if (refetchesLeft === 0) return;
      if (wasLocked && !isLocked) {
        refetchesLeft -= 1;
        // Each query tells its own screen how it went.
        apolloClient.reFetchObservableQueries().catch(() => undefined);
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

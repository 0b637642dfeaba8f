import { canRequestTracking } from '#/core/device/permissions';
import { unlessSilent } from '#/core/device/unlessSilent';
import { getFeatures } from '#/core/features/registry';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { startInFront } from '#/core/navigation/startInFront';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { AdjustInstance } from './vendors/AdjustInstance';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    HAS_VIEWED_DISCOVER: true;
    HAS_VIEWED_ADTRACKING_STORY: true;
  }
}

declare module '#/core/features/feature' {
  interface Feature {
    /** The action that tells the feature whether to offer the story about ad tracking. */
    setAdtrackingStoryEnabled?: (isEnabled: boolean) => { type: string };
  }
}

export const checkAdtrackingStoryStatus = (): AppThunk<Promise<void>> => async (dispatch) => {
  const [canAsk, hasViewed] = await Promise.all([
    canRequestTracking(),
    getItem(AsyncStorageKeys.HAS_VIEWED_ADTRACKING_STORY),
  ]);
  for (const { setAdtrackingStoryEnabled } of getFeatures()) {
    if (setAdtrackingStoryEnabled) dispatch(setAdtrackingStoryEnabled(canAsk && !hasViewed));
  }
};

/** For how long the prompt is left to its reader. Then linking a phone, or an application, goes on behind it. */
const PATIENCE = 30_000;

/** Shows the system's prompt, and resolves when the customer has answered. Some phones never say that they have. */
export const checkAndUpdateAdTracking = (): AppThunk<Promise<void>> => async () => {
  await unlessSilent(AdjustInstance.requestATT(), PATIENCE);
  AdjustInstance.checkForNewAttStatus();
};

async function openPromptOnce(): Promise<void> {
  const runInFront = startInFront();
  if (!(await canRequestTracking()) || (await getItem(AsyncStorageKeys.HAS_VIEWED_DISCOVER))) return;
  await setItem(AsyncStorageKeys.HAS_VIEWED_DISCOVER, true);
  runInFront(() =>
    NavigationService.navigateWithParams(Routes.MarketingAdTrackingModal, {
      navAnimation: NavigationAnimation.FromBottom,
    }),
  );
}

let opening: Promise<void> | undefined;

/** Opens the app's own consent page, once in an installation. Calls that overlap share one look at the marker. */
export function handleAdTrackingStatus(): Promise<void> {
  opening ??= openPromptOnce().finally(() => {
    opening = undefined;
  });
  return opening;
}

import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    /** Whether the customer was a KivPlus member when the home screen last looked. */
    WAS_KIV_PLUS_MEMBER: true;
  }
}

/** Greets those whose plan has begun since they were last here. On a new phone, a member is no news. */
export const checkKivPlusWelcome = (): AppThunk<Promise<void>> => async (_, getState) => {
  const { isLoading, hasError, hasKivPlus } = getState().kivPlus;
  if (isLoading || hasError) return;
  const wasMember = await getItem<boolean>(AsyncStorageKeys.WAS_KIV_PLUS_MEMBER);
  if (wasMember === hasKivPlus) return;
  // The customer has gone on to something else. The next look at the home screen greets them.
  if (NavigationService.getCurrentRouteName() !== Routes.Dashboard) return;
  await setItem(AsyncStorageKeys.WAS_KIV_PLUS_MEMBER, hasKivPlus);
  if (wasMember === false && hasKivPlus) {
    NavigationService.navigateWithParams(Routes.KivPlusWelcome, { navAnimation: NavigationAnimation.FromBottom });
  }
};

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAsyncStorageValue } from '#/components/hooks/useAsyncStorageValue';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import type { LaunchPrompt } from './LaunchPrompt';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    /** Whether the customer was a KivPlus member when the home screen last looked. */
    WAS_KIV_PLUS_MEMBER: true;
  }
}

/** Greets those whose plan has begun since they were last here. On a new phone, a member is no news. */
export function useKivPlusWelcome(): LaunchPrompt {
  const isFocused = useIsFocused();
  const { isLoading, hasError, hasKivPlus, refetch } = useKivPlusInfo();
  const stored = useAsyncStorageValue<boolean>(AsyncStorageKeys.WAS_KIV_PLUS_MEMBER);
  const isNews = !isLoading && !hasError && !stored.isLoading && stored.value !== hasKivPlus;
  const isDue = isNews && hasKivPlus && stored.value === false;

  // Until the plan is known, the app takes a member for none.
  const retryPlan = useEffectEvent(() => {
    if (hasError && !isLoading) void refetch();
  });
  useEffect(() => {
    if (isFocused) retryPlan();
  }, [isFocused]);

  /** Once for each change: a phone that can't read it back would else write it without end. */
  const remembered = useRef<boolean>(undefined);
  function remember(isMember: boolean) {
    if (remembered.current === isMember) return;
    remembered.current = isMember;
    setItem(AsyncStorageKeys.WAS_KIV_PLUS_MEMBER, isMember).then(stored.reload, () => {});
  }
  const rememberPlan = useEffectEvent(() => remember(hasKivPlus));
  const hasNothingToSay = isNews && !isDue;
  useEffect(() => {
    if (hasNothingToSay) rememberPlan();
  }, [hasNothingToSay]);

  return {
    key: 'KivPlus welcome',
    isLoading: isLoading || stored.isLoading,
    isDue,
    route: Routes.KivPlusWelcome,
    open() {
      remember(true);
      NavigationService.navigateWithParams(Routes.KivPlusWelcome, { navAnimation: NavigationAnimation.FromBottom });
    },
  };
}

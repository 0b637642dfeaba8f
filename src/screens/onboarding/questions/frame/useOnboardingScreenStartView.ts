import { useEffect } from 'react';
import type { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { Logger } from '#/core/log/Logger';

const LAZY_DELAY = 300;

export function useOnboardingScreenStartView(screenName: OnboardingScreens) {
  useEffect(() => {
    Logger.startView(screenName, screenName);
    return () => Logger.stopView(screenName);
  }, [screenName]);
}

/** For a step that appears with a navigation, whose own view would otherwise start last and replace it. */
export function useOnboardingScreenStartViewLazy(screenName: OnboardingScreens) {
  useEffect(() => {
    const timer = setTimeout(() => Logger.startView(screenName, screenName), LAZY_DELAY);
    return () => {
      clearTimeout(timer);
      Logger.stopView(screenName);
    };
  }, [screenName]);
}

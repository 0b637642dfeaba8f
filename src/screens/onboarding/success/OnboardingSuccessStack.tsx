/*
 * Wraps the success page in a stack of its own and shares the steps of usePostOnboarding through a
 * context, so that pages inside can move on to the next offer.
 */
import { useEffect } from 'react';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { OnboardingSuccessScreen } from './OnboardingSuccessScreen';
import { usePostOnboarding } from './usePostOnboarding';

export function OnboardingSuccessStack() {
  // Fetches likely next screens early. `void` makes the effect return undefined, since React takes
  // a returned value for a cleanup.
  useEffect(() => void preloadScreens(Routes.OnboardingFpsRegistrationScreen, SwitchRoutes.LoggedInStack), []);

  return (
    <PostOnboardingContext value={usePostOnboarding()}>
      <FeatureStack name={SwitchRoutes.OnboardingSuccessStack} home={OnboardingSuccessScreen} />
    </PostOnboardingContext>
  );
}

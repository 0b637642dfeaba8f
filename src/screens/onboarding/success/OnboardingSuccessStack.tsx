import { useEffect, useState } from 'react';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useTypedDispatch } from '#/core/state/hooks';
import { OnboardingSuccessScreen } from './OnboardingSuccessScreen';
import { PostOnboardingContext } from './PostOnboardingContext';

/** What a new customer is offered after the success page, in this order. Each ends by calling `onDone`. */
const OFFERS: readonly ((onDone: () => void) => void)[] = [
  (onDone) => NavigationService.replace(Routes.OnboardingFpsRegistrationScreen, { onDone }),
];

function usePostOnboarding() {
  const dispatch = useTypedDispatch();
  const [postOnboardingStep, setStep] = useState(0);

  function leaveStep(step: number) {
    const openOffer = OFFERS[step];
    if (!openOffer) return dispatch(checkAuthRoutes());
    setStep(step + 1);
    openOffer(() => leaveStep(step + 1));
  }

  return { postOnboardingStep, onNextPostOnboardingStep: () => leaveStep(postOnboardingStep) };
}

export function OnboardingSuccessStack() {
  useEffect(() => void preloadScreens(Routes.OnboardingFpsRegistrationScreen, SwitchRoutes.LoggedInStack), []);

  return (
    <PostOnboardingContext value={usePostOnboarding()}>
      <FeatureStack name={SwitchRoutes.OnboardingSuccessStack} home={OnboardingSuccessScreen} />
    </PostOnboardingContext>
  );
}

import { useState } from 'react';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';

/** What a new customer is offered after the success page, in this order. Each ends by calling `onDone`. */
const OFFERS: readonly ((onDone: () => void) => void)[] = [
  (onDone) => NavigationService.replace(Routes.OnboardingFpsRegistrationScreen, { onDone }),
];

export function usePostOnboarding({ hasOffers = true } = {}) {
  const dispatch = useTypedDispatch();
  const [postOnboardingStep, setStep] = useState(0);

  function leaveStep(step: number) {
    const openOffer = hasOffers && OFFERS[step];
    if (!openOffer) return dispatch(checkAuthRoutes());
    setStep(step + 1);
    openOffer(() => leaveStep(step + 1));
  }

  return { postOnboardingStep, onNextPostOnboardingStep: () => leaveStep(postOnboardingStep) };
}

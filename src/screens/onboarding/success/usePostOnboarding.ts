/*
 * Leads a new customer from the success page through the offers and then on to checkAuthRoutes.
 * The effect starts the lookups while the page shows, and their answers decide later whether an
 * offer opens or is passed over. leaveStep opens one offer at a time, and the next follows when a
 * callback or the context's function is called.
 */
import { useEffect, useState } from 'react';
import { checkAuthRoutes } from '#/auth/session/checkAuthRoutes';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { prepareInsuranceOffer } from './prepareInsuranceOffer';
import { preparePartnerOffer } from './preparePartnerOffer';
import { offerProgramme, prepareProgrammeOffer } from './programmeOffer';

/**
 * What a new customer is offered after the success page, in this order. Each ends by calling `onDone`, or through the
 * context.
 */
const OFFERS: readonly ((onDone: () => void, state: RootState) => void)[] = [
  (onDone) => NavigationService.replace(Routes.OnboardingFpsRegistrationScreen, { onDone }),
  (onDone, { customer }) => (customer.isCnidHolder ? onDone() : void offerProgramme(onDone)),
  (onDone, { cashback }) =>
    cashback.shouldRedirectToZephyr ? NavigationService.replace(Routes.ZephyrPostOnboardingStack) : onDone(),
  (onDone, { app }) =>
    app.isInsuranceEnabled ? NavigationService.replace(Routes.InsurancePostOnboardingStack) : onDone(),
];

export function usePostOnboarding({ hasOffers = true } = {}) {
  const dispatch = useTypedDispatch();
  // Index of the offer to open next, not of the one on show.
  const [postOnboardingStep, setStep] = useState(0);

  useEffect(() => {
    if (!hasOffers) return;
    void prepareProgrammeOffer();
    void dispatch(preparePartnerOffer());
    void dispatch(prepareInsuranceOffer());
  }, [hasOffers, dispatch]);

  function leaveStep(step: number) {
    // Becomes false without offers and undefined past the last one; both end the round.
    const openOffer = hasOffers && OFFERS[step];
    if (!openOffer) return dispatch(checkAuthRoutes());
    // Must come before the offer opens, because an offer that does not apply calls onDone at once.
    // Leaving step 1 as a Cnid holder sets 2, and the nested call then sets 3; in the other order,
    // 2 would overwrite 3.
    setStep(step + 1);
    // The state is read as the offer opens, so flags raised since the last render count.
    dispatch((_, getState) => openOffer(() => leaveStep(step + 1), getState()));
  }

  return { postOnboardingStep, onNextPostOnboardingStep: () => leaveStep(postOnboardingStep) };
}

/*
 * Takes the customer from the waiting screen to the outcome. The waiting screen starts the loading
 * of the account, card number and loan application, then switches the app to the post-onboarding
 * stack, whose screens share the next step through a context.
 */
import { useState } from 'react';
import { loadLoanOnboardingApplication } from '#/auth/login/initialize/loanOnboarding';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { PostOnboardingContext } from '#/domain/onboarding/success/PostOnboardingContext';
import { fetchAccountAndCardNumber } from '../outcome/fetchAccountAndCardNumber';
import { OnboardingInProgress } from '../outcome/OnboardingInProgress';
import { usePostOnboarding } from '../success/usePostOnboarding';
import { LoanOnboardingSecuredDebtScreen } from './LoanOnboardingSecuredDebtScreen';
import { PostLoanOnboarding } from './PostLoanOnboarding';

/** The outcome is shown with whatever could be read, unless the customer has been logged out meanwhile. */
const showOutcome = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Waits for both reads and does not reject when one fails, so a failure cannot keep the customer
  // on the waiting screen.
  await Promise.allSettled([dispatch(fetchAccountAndCardNumber()), dispatch(loadLoanOnboardingApplication())]);
  // The route is read after the await because it may have changed during it.
  if (getState().app.currentSwitchRoute !== SwitchRoutes.LoanOnboardingCreditFetchWaitingScreen) return;
  dispatch(setCurrentSwitchRouteWithAnalytics(SwitchRoutes.LoanPostOnboardingStack));
};

export function LoanOnboardingCreditFetchWaitingScreen() {
  const dispatch = useTypedDispatch();
  useEffectOnce(() => void dispatch(showOutcome()));
  return <OnboardingInProgress />;
}

export function LoanPostOnboardingStack() {
  // The state keeps the value of the first render, so hasOffers stays the same when the flag in
  // the store changes while the stack is open.
  const [isNewAccount] = useState(useTypedSelector(({ app }) => app.showOnboardingSuccessScreen));
  return (
    <PostOnboardingContext value={usePostOnboarding({ hasOffers: isNewAccount })}>
      <FeatureStack name={SwitchRoutes.LoanPostOnboardingStack} initialRouteName={Routes.PostLoanOnboarding} />
    </PostOnboardingContext>
  );
}

/**
 * The keys are the route names that feature.ts registers.
 */
export const screens = { PostLoanOnboarding, LoanOnboardingSecuredDebtScreen };

import { isGlobalFeatureFlagEnabled } from '#/core/flags/isGlobalFeatureFlagEnabled';
import {
  CustomerExtendedStatus,
  IdDocumentType,
  OnboardingJourneyType,
  WorkflowRequestStatus,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import { hasCustomerSessionSelector, isActiveCustomerSelector, isLoggedInSelector } from '#/core/state/authSelectors';
import type { AppThunk, RootState } from '#/core/state/types';
import { waitingSinceSelector } from '#/domain/onboarding/onboardingSlice';

/** A review that has taken this long is in the hands of a person. */
const AUTOMATIC_REVIEW_TIME = 3_600_000;

function stackFor(state: RootState): SwitchRoutes {
  const { app, auth, deposits, onboarding } = state;
  const isMainland = onboarding.idDocumentType === IdDocumentType.Cnid;
  if (auth.customerId === null) return SwitchRoutes.Welcome;
  if (!hasCustomerSessionSelector(state)) return SwitchRoutes.LoginStack;

  switch (auth.extendedStatus) {
    case CustomerExtendedStatus.Created:
      return SwitchRoutes.SignupStack;
    case CustomerExtendedStatus.Submitted:
      if (onboarding.idvRetry?.status === WorkflowRequestStatus.Pending)
        return SwitchRoutes.OnboardingRetryApplicationScreen;
      return isMainland || Date.now() - Date.parse(waitingSinceSelector(state) ?? '') > AUTOMATIC_REVIEW_TIME
        ? SwitchRoutes.OnboardingUnderReviewScreen
        : SwitchRoutes.OnboardingWaitingScreen;
    case CustomerExtendedStatus.Denied:
      return SwitchRoutes.OnboardingIneligibleEnd;
    case CustomerExtendedStatus.Closed:
      return SwitchRoutes.AccountClosedScreen;
    case CustomerExtendedStatus.Active:
      if (!isLoggedInSelector(state)) return SwitchRoutes.LoginStack;
      if (!deposits.mainAccountCreated || onboarding.isPreparingNewAccount) {
        return isMainland && isGlobalFeatureFlagEnabled(state, 'mcv_onboarding_invest')
          ? SwitchRoutes.OnboardingWaitWithInvestScreen
          : SwitchRoutes.OnboardingWaitingScreen;
      }
      if (!app.showOnboardingSuccessScreen) return SwitchRoutes.LoggedInStack;
      if (onboarding.journeyType !== OnboardingJourneyType.Loan) return SwitchRoutes.OnboardingSuccessStack;
      return app.currentSwitchRoute === SwitchRoutes.LoanPostOnboardingStack
        ? SwitchRoutes.LoanPostOnboardingStack
        : SwitchRoutes.LoanOnboardingCreditFetchWaitingScreen;
    case null:
      return SwitchRoutes.LoginStack;
  }
}

/** An accepted applicant may still be filling in the form that the waiting pages offer. */
const isFillingInForm = (state: RootState) =>
  isActiveCustomerSelector(state) && NavigationService.isOpen(Routes.InvestmentsSignupPendingStack);

let stopWaiting = () => {};

/** Shows the top-level stack that the session calls for, or does so once the customer has left their form. */
export const checkAuthRoutes = (): AppThunk => (dispatch, getState) => {
  stopWaiting();
  const stack = stackFor(getState());
  if (stack === getState().app.currentSwitchRoute) return;
  if (isFillingInForm(getState())) {
    stopWaiting = NavigationService.afterLeaving(Routes.InvestmentsSignupPendingStack, () =>
      dispatch(checkAuthRoutes()),
    );
    return;
  }
  dispatch(setCurrentSwitchRouteWithAnalytics(stack));
};

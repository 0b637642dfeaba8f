import { CustomerExtendedStatus, WorkflowRequestStatus } from '#/core/graphql/schema.generated';
import { SwitchRoutes } from '#/core/navigation/routes';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import { hasCustomerSessionSelector, isLoggedInSelector } from '#/core/state/authSelectors';
import type { AppThunk, RootState } from '#/core/state/types';

function stackFor(state: RootState): SwitchRoutes {
  const { app, auth, deposits, onboarding } = state;
  if (auth.customerId === null) return SwitchRoutes.Welcome;
  if (!hasCustomerSessionSelector(state)) return SwitchRoutes.LoginStack;

  switch (auth.extendedStatus) {
    case CustomerExtendedStatus.Created:
      return SwitchRoutes.SignupStack;
    case CustomerExtendedStatus.Submitted:
      return onboarding.idvRetry?.status === WorkflowRequestStatus.Pending
        ? SwitchRoutes.OnboardingRetryApplicationScreen
        : SwitchRoutes.OnboardingUnderReviewScreen;
    case CustomerExtendedStatus.Denied:
      return SwitchRoutes.OnboardingIneligibleEnd;
    case CustomerExtendedStatus.Closed:
      return SwitchRoutes.AccountClosedScreen;
    case CustomerExtendedStatus.Active:
      if (!isLoggedInSelector(state)) return SwitchRoutes.LoginStack;
      if (!deposits.mainAccountCreated) return SwitchRoutes.OnboardingWaitingScreen;
      return app.showOnboardingSuccessScreen ? SwitchRoutes.OnboardingSuccessStack : SwitchRoutes.LoggedInStack;
    case null:
      return SwitchRoutes.LoginStack;
  }
}

/** Shows the top-level stack that the session calls for. */
export const checkAuthRoutes = (): AppThunk => (dispatch, getState) => {
  const stack = stackFor(getState());
  if (stack !== getState().app.currentSwitchRoute) dispatch(setCurrentSwitchRouteWithAnalytics(stack));
};

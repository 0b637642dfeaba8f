import { useEffect, useState } from 'react';
import { CustomerExtendedStatus, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';

function firstRouteSelector({ auth, onboarding }: RootState) {
  if (auth.extendedStatus === CustomerExtendedStatus.Created) return Routes.SignupFlowScreen;
  return onboarding.journeyType === OnboardingJourneyType.Loan
    ? Routes.OnboardingLoanEstimationCalculatorScreen
    : Routes.OnboardingIdDocumentTypesScreen;
}

export function SignupStack() {
  const [initialRouteName] = useState(useTypedSelector(firstRouteSelector));

  useEffect(() => {
    void preloadScreens(
      Routes.SignupTnCScreen,
      Routes.SignupFlowScreen,
      SwitchRoutes.OnboardingWaitingScreen,
      SwitchRoutes.OnboardingUnderReviewScreen,
    );
  }, []);

  return <FeatureStack name={SwitchRoutes.SignupStack} initialRouteName={initialRouteName} />;
}

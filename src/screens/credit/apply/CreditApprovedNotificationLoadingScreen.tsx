/*
 * Sends the customer on from a credit approval notification and shows a loading wheel meanwhile.
 * The latest onboarding application decides the way: a pending one leads to the loan onboarding
 * flow, anything else to the credit home.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { LoanOnboardingApplicationStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { setCurrentSwitchRouteWithAnalytics } from '#/core/state/appActions';
import { setLoanOnboardingEstimatedCalculatorValues } from '#/core/state/appSlice';
import { useTypedDispatch } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useFindLatestLoanOnboardingApplicationV3Query } from '#/domain/credit/credit.generated';

export function CreditApprovedNotificationLoadingScreen() {
  const dispatch = useTypedDispatch();
  const isFocused = useIsFocused();
  // Read without the cache, since an old status would send the customer the wrong way.
  const { data, loading, error, refetch } = useFindLatestLoanOnboardingApplicationV3Query({ fetchPolicy: 'no-cache' });
  const loan = data?.findLatestLoanOnboardingApplicationV3;

  // Runs again when focus returns, so a decision held back while another screen was on top is
  // carried out then. An error stops it too, or a failed read would pass for having no loan.
  useEffect(() => {
    // Either way on would take away what has opened above.
    if (!isFocused || error) return;
    if (loan?.status === LoanOnboardingApplicationStatus.Pending) {
      // The tenor and amount are stored before the route switches, so the onboarding flow finds
      // them in place when it opens.
      dispatch(setLoanOnboardingEstimatedCalculatorValues({ tenor: loan.tenor, amount: loan.principalAmount }));
      dispatch(setCurrentSwitchRouteWithAnalytics(SwitchRoutes.LoanOnboardingCreditFetchWaitingScreen));
    } else if (!loading) {
      // Waits for loading to end, because a missing loan means nothing before that. Replacing
      // keeps this screen out of the back stack, where it would send the customer forward again.
      NavigationService.replace(Routes.CreditAccountHomeV2);
    }
  }, [loan, loading, error, isFocused, dispatch]);

  // While a retry is reported as loading, the wheel takes the place of the error.
  if (error && !loading) return <FullscreenError withNavbar refetch={refetch} />;
  return <FullscreenLoadingWheel />;
}

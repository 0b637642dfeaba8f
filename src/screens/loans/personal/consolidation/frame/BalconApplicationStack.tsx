/*
 * Decides what a user who opens the application sees: a wheel, an error, an obstacle page, the
 * details of an application in progress, or the steps themselves. The presenter supplies the
 * decision. Once the steps are shown, the provider wraps the navigator together with the menu and
 * the exit popup, so that all of them share the same contexts.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import { BalconApplicationDropOffConfirmationModal } from './BalconApplicationDropOffConfirmationModal';
import { BalconApplicationMoreMenu } from './BalconApplicationMoreMenu';
import { BalconApplicationProvider } from './BalconApplicationProvider';
import { useBalconApplicationStackPresenter } from './useBalconApplicationStackPresenter';

export function BalconApplicationStack() {
  const { applicationId, shouldNavigateToApplicationHub, ...stack } = useBalconApplicationStackPresenter();
  const isFocused = useIsFocused();

  useEffect(() => {
    // Navigates only while this stack has focus. `isFocused` is a dependency, so a redirect held
    // back by another screen runs when focus returns. Until then the presenter reports loading,
    // and the wheel stays up.
    if (!shouldNavigateToApplicationHub || !applicationId || !isFocused) return;
    NavigationService.replace(Routes.PersonalLoanApplicationDetailsScreen, { applicationId });
  }, [shouldNavigateToApplicationHub, applicationId, isFocused]);

  if (stack.isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (stack.hasError) return <FullscreenError withNavbar refetch={stack.refetch} />;
  if (stack.isRefused)
    return <BorrowingObstaclePage reasons={stack.rejectionCodes} onClose={NavigationService.goBack} />;

  // A navigator reads its initial route on mount only. That fits here, as the presenter holds on
  // to its first answer and `canResume` does not change under a mounted navigator.
  const first = stack.canResume ? Routes.BalconApplicationResumeIntroScreen : Routes.BalconApplicationIntroScreen;
  return (
    <BalconApplicationProvider applicationId={applicationId}>
      <FeatureStack name={Routes.BalconApplicationStack} initialRouteName={first} />
      <BalconApplicationMoreMenu />
      <BalconApplicationDropOffConfirmationModal />
    </BalconApplicationProvider>
  );
}

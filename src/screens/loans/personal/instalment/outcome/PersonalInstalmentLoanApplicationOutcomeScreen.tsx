/*
 * Last screen of the application, which picks what to show from the route params. Obstacles come
 * first and get their own page; otherwise the presenter supplies the props, and their
 * discriminator selects the page. While the presenter has no props yet, a loading wheel is shown.
 */
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import * as pages from './outcomePages';
import { usePersonalInstalmentLoanApplicationOutcomePresenter } from './usePersonalInstalmentLoanApplicationOutcomePresenter';

/**
 * The keys are the discriminators of the presenter, so a new status needs an entry here to get a
 * page.
 */
const PAGES = {
  APPROVED: pages.PersonalInstalmentLoanApprovedOutcome,
  REJECTED: pages.PersonalInstalmentLoanRejectedOutcome,
  PENDING: pages.PersonalInstalmentLoanPendingOutcome,
  VERIFY: pages.PersonalInstalmentLoanVerifyOutcome,
  APPLICATION_SUBMISSION_FAILED: pages.PersonalInstalmentLoanSubmissionFailedOutcome,
};

export function PersonalInstalmentLoanApplicationOutcomeScreen({
  route,
}: ScreenProps<'PersonalInstalmentLoanApplicationOutcomeScreen'>) {
  const leaveFlow = useLeaveFlow();
  const { applicationOutcomeUiProps } = usePersonalInstalmentLoanApplicationOutcomePresenter({
    outcome: route.params?.applicationOutcome,
  });
  // Checked before the presenter's result, because a failure with reasons has no outcome and would
  // otherwise show the general failure page.
  const { obstacles = [] } = route.params ?? {};
  if (obstacles.length > 0) return <BorrowingObstaclePage reasons={obstacles} onClose={leaveFlow} />;
  if (!applicationOutcomeUiProps) return <FullscreenLoadingWheel />;
  const Page = PAGES[applicationOutcomeUiProps.discriminator];
  // A discriminator without a page renders nothing instead of crashing.
  return Page ? <Page {...applicationOutcomeUiProps} /> : null;
}

import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import * as pages from './outcomePages';
import { usePersonalInstalmentLoanApplicationOutcomePresenter } from './usePersonalInstalmentLoanApplicationOutcomePresenter';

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
  const { applicationOutcomeUiProps } = usePersonalInstalmentLoanApplicationOutcomePresenter({
    outcome: route.params?.applicationOutcome,
  });
  if (!applicationOutcomeUiProps) return <FullscreenLoadingWheel />;
  const Page = PAGES[applicationOutcomeUiProps.discriminator];
  return Page ? <Page {...applicationOutcomeUiProps} /> : null;
}

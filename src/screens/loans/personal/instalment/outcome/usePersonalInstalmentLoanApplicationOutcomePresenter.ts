/*
 * Turns the outcome of a submission into the props of an outcome page. Without an outcome the
 * discriminator stands for a failed submission. An approved loan has its account loaded first, and
 * the button leaves the flow.
 */
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { navigateToCreditDocumentsUploadJourney } from '#/domain/credit/navigation/applicationNavigation';
import {
  type PersonalLoanAccountDetails,
  usePersonalLoanAccountDetailsUseCase,
} from '../../common/accounts/usePersonalLoanAccountDetailsUseCase';
import type {
  ApplicationOutcome,
  ApplicationStatus,
} from '../../common/submission/useSubmitLoanApplicationAbstractUseCase';

export type OutcomePageProps = {
  discriminator: ApplicationStatus | 'APPLICATION_SUBMISSION_FAILED';
  onPressDone: () => void;
  /** Of an approved loan, unless it could not be read. */
  account?: PersonalLoanAccountDetails;
};

export function usePersonalInstalmentLoanApplicationOutcomePresenter({ outcome }: { outcome?: ApplicationOutcome }): {
  applicationOutcomeUiProps?: OutcomePageProps;
} {
  const leaveFlow = useLeaveFlow();
  const discriminator = outcome?.status ?? 'APPLICATION_SUBMISSION_FAILED';
  // Only an approved application has an account to read; its application id serves as the loan id.
  const { personalLoanAccountDetails: account, isLoading } = usePersonalLoanAccountDetailsUseCase({
    loanId: outcome?.applicationId,
    isEnabled: discriminator === 'APPROVED',
  });

  function onPressDone() {
    leaveFlow();
    // Testing the outcome itself, not the discriminator, also narrows it, so its id can be read
    // below.
    if (outcome?.status !== 'VERIFY') return;
    navigateToCreditDocumentsUploadJourney({ type: 'PERSONAL_LOAN', applicationId: outcome.applicationId });
  }

  // Waits only while there is no account. If loading ends without one, the approved page appears
  // without figures.
  return isLoading && !account ? {} : { applicationOutcomeUiProps: { discriminator, onPressDone, account } };
}

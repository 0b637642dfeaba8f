/*
 * Gathers what the confirmation page needs: the applicant's answers, the occupation, the loan
 * purpose and the state of the submission. Failed queries and refused submissions share hasError,
 * but only failed queries provide a refetch.
 */
import { use } from 'react';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { combineQueries } from '#/core/graphql/useQueryState';
import { reasonsOf, useBorrowingObstacle } from '#/domain/loans/obstacles/useBorrowingObstacle';
import { useOccupationDataUseCase } from '../../common/applicant/applicantUseCases';
import { useBalconApplicationCustomerDataUseCase } from '../applicant/balconCustomerData';
import { BalconApplicationDataContext } from '../frame/balconContexts';
import { useSubmitBalconApplicationUseCase } from './useSubmitBalconApplicationUseCase';

export function useBalconApplicationConfirmationScreenPresenter({ onSucceed }: { onSucceed: () => void }) {
  const { applicationId = '', loanPurpose } = use(BalconApplicationDataContext);
  const applicant = useBalconApplicationCustomerDataUseCase();
  const occupation = useOccupationDataUseCase();
  // The version belongs to the answers on screen and goes out with the submission. If the bank
  // refuses with AnswersChanged, isOutdated lets the page say so.
  const reviewedVersion = applicant.balconApplicationData?.answersVersion;
  const submit = useSubmitBalconApplicationUseCase({ applicationId, reviewedVersion, loanPurpose, onSucceed });
  const reasons = reasonsOf(submit.refusal?.additionalData);
  // Called even without reasons, as a hook must be; its result is passed on only when there are
  // some.
  const obstacle = useBorrowingObstacle(reasons);
  // Covers the two page queries alone, so a running submission does not count as page loading.
  const page = combineQueries(applicant, occupation);

  // Repeats both queries and waits for both. With allSettled, one failing again neither cuts the
  // other short nor rejects.
  async function refetch() {
    await Promise.allSettled([applicant.refetch(), occupation.refetch()]);
  }

  return {
    balconApplicationData: applicant.balconApplicationData,
    occupationData: occupation.occupationData,
    loanPurpose,
    submitBalconApplication: submit.submitBalconApplication,
    submission: submit.submission,
    isPageLoading: page.isLoading,
    isSubmissionInProgress: submit.isLoading,
    hasError: page.hasError || submit.refusal !== undefined,
    /** Why the bank refused, where it has said so. */
    obstacle: reasons.length > 0 ? obstacle : undefined,
    isOutdated: submit.refusal?.errorCode === GqlErrorCodes.AnswersChanged,
    refetch: page.hasError ? refetch : undefined,
  };
}

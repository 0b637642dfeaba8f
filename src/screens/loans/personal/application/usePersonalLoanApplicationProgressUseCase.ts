import { PersonalLoanApplicationStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { PersonalLoanApplicationProgress } from '#/domain/credit/lendingTypes';
import { mapDocumentReuploadReasonMessages } from '../../hub/mapDocumentReuploadReasonMessages';
import { mapPersonalLoanApplicationTerms } from '../common/mapPersonalLoanApplicationTerms';
import { usePersonalLoanApplicationProgressQuery } from './application.generated';

export function usePersonalLoanApplicationProgressUseCase({ applicationId = '' }: { applicationId?: string }) {
  const query = usePersonalLoanApplicationProgressQuery({
    variables: { applicationId },
    skip: !applicationId,
    fetchPolicy: 'network-only',
  });
  return useQueryState(query, ({ personalLoanApplicationProgress: { terms, progress, ...documents } }) => ({
    personalLoanApplication: mapPersonalLoanApplicationTerms(terms),
    // A stage that is newer than the app stands between those that it knows.
    progress: PersonalLoanApplicationProgress[progress] ?? PersonalLoanApplicationProgress.REVIEW,
    reuploadMessages: mapDocumentReuploadReasonMessages(documents),
    isDocumentUploadCaseActive: documents.isDocumentUploadCaseActive,
    /** How it has ended, if it has. */
    ending:
      terms.status === PersonalLoanApplicationStatus.Completed ? terms.status : (terms.terminationReason ?? undefined),
  }));
}

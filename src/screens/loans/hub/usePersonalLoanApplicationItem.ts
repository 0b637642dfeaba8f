/*
 * Chooses the one banner that stands for the customer's open personal loan applications. The first
 * that isn't a draft supplies the id for the progress request, and its progress and upload state
 * make the item; drafts count when there is nothing else.
 */
import { PersonalLoanApplicationStatus } from '#/core/graphql/schema.generated';
import { mapLoanProductTypeFromPersonalLoan } from '../borrowings/mapLoanAccount';
import { useOpenPersonalLoanApplications } from '../borrowings/useOpenPersonalLoanApplications';
import { usePersonalLoanApplicationProgressUseCase } from '../personal/application/usePersonalLoanApplicationProgressUseCase';
import { getPersonalLoanApplicationInfoItem, type HeaderItem } from './headerItems';

/** The banner of the newest application in progress, else that of a draft. */
export function usePersonalLoanApplicationItem(): { item: HeaderItem | undefined; isLoading: boolean } {
  const { applications, isLoading } = useOpenPersonalLoanApplications();
  const terms = applications.find(({ terms }) => terms.status !== PersonalLoanApplicationStatus.Draft)?.terms;
  // Without such an application the id is undefined, and the hook is still called, as hooks must
  // be.
  const { data, ...progress } = usePersonalLoanApplicationProgressUseCase({ applicationId: terms?.applicationId });
  const loanProductType = terms && mapLoanProductTypeFromPersonalLoan(terms.loanType);

  const inProgress = getPersonalLoanApplicationInfoItem({
    personalLoanApplication: terms && loanProductType && { applicationId: terms.applicationId, loanProductType },
    progress: data?.progress,
    isReupload: Boolean(data?.reuploadMessages.length),
    isDocumentUploadCaseActive: Boolean(data?.isDocumentUploadCaseActive),
  });
  // With a draft and a submitted application, `terms` is set and the draft gives way, even while
  // the progress is still loading.
  const hasOnlyDraft = !terms && applications.length > 0;
  return {
    item: hasOnlyDraft ? { type: 'PERSONAL_LOAN_DRAFT' } : inProgress,
    isLoading: isLoading || progress.isLoading,
  };
}

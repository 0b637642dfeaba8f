import { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import type { ParamsOf } from '#/core/navigation/routes';
import { useGetCreditDocumentUploadProcessUseCase } from './useGetCreditDocumentUploadProcessUseCase';

export function useCreditDocumentUploadScreenPresenter({
  type,
  applicationId,
}: ParamsOf<'CreditDocumentsUploadJourney'>) {
  const { data, ...status } = useGetCreditDocumentUploadProcessUseCase({
    type,
    applicationId,
    refreshOnFirstLoad: true,
  });
  const { customerDocumentsUploadId, requiredDocuments } = data;
  const isPersonalLoan = type === CreditDocumentsUploadType.PersonalLoan;

  const creditDocumentsUploadParams: ParamsOf<'CreditDocumentsUploadV2'> | undefined = customerDocumentsUploadId
    ? {
        customerDocumentsUploadId,
        requiredDocuments,
        journey: type,
        ...(isPersonalLoan && { caseInfo: { personalLoanApplicationId: applicationId } }),
      }
    : undefined;

  return { creditDocumentsUploadParams, ...status };
}

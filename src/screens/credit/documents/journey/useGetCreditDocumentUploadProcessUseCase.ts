import type { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetDocumentUploadProcessQuery } from '#/domain/credit/documents/documents.generated';
import { mapCreditUploadRequiredDocuments } from '#/domain/credit/documents/requiredDocuments';

type Params = { type: CreditDocumentsUploadType; applicationId?: string; refreshOnFirstLoad?: boolean };

export function useGetCreditDocumentUploadProcessUseCase({ type, applicationId, refreshOnFirstLoad }: Params) {
  const { data: process, ...status } = useQueryState(
    useGetDocumentUploadProcessQuery({
      variables: { type, caseId: applicationId },
      fetchPolicy: refreshOnFirstLoad ? 'network-only' : 'cache-first',
      nextFetchPolicy: 'cache-first',
    }),
    (answer) => answer.documentUploadProcess,
  );
  return {
    ...status,
    data: {
      customerDocumentsUploadId: process?.id,
      requiredDocuments: process ? mapCreditUploadRequiredDocuments(process) : [],
    },
  };
}

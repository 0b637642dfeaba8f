import type { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useCreditRiskUploadedDocumentsListQuery } from '#/domain/credit/documents/documents.generated';

type Options = { type: CreditDocumentsUploadType; customerDocumentsUploadIds: string[]; skip?: boolean };

export function useCreditRiskDocumentUploadProcessRepository({ skip, ...variables }: Options) {
  const { data, isLoading, hasError, refetch } = useQueryState(
    useCreditRiskUploadedDocumentsListQuery({
      variables,
      skip: skip || variables.customerDocumentsUploadIds.length === 0,
    }),
    (answer) => answer.creditRiskUploadedDocumentsList,
  );
  return {
    data: { documentsUploadProcesses: data },
    isLoading,
    hasError,
    refetch: () => refetch().catch(() => undefined),
  };
}

import { useGetCreditAccountMetadataQuery } from '#/domain/credit/credit.generated';

/** An application for credit that cannot go on without the customer's documents. */
export function useCreditApplicationBanner() {
  const { data, loading } = useGetCreditAccountMetadataQuery();
  return {
    shouldShowOverlay: data?.creditAccountMetadata.stories.showDocumentsUploadStory === true,
    isLoading: loading,
  };
}

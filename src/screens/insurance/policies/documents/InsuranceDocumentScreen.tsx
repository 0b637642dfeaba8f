import { PDFViewer } from '#/components/viewers/PDFViewer';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBancassuranceDocumentDownloadQuery } from '../policies.generated';

export function InsuranceDocumentScreen({ route }: ScreenProps<'InsuranceDocumentScreen'>) {
  const { documentId, title } = route.params;
  const { data, isLoading, hasError, refetch } = useQueryState(
    // A receipt grows with each premium, and a schedule changes with a cancellation.
    useBancassuranceDocumentDownloadQuery({ variables: { input: { s3Key: documentId } }, fetchPolicy: 'no-cache' }),
    (answer) => answer.bancassuranceDocument,
  );
  return (
    <PDFViewer
      title={title}
      pdfBase64={data}
      shareFileName={title}
      isLoading={isLoading}
      hasError={hasError}
      refetch={refetch}
    />
  );
}

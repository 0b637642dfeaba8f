/*
 * Fetches one fund document by isin and type and shows it in the PDF viewer, which gets loading,
 * error and retry from the query state. The translated title also goes into the name of the shared
 * file.
 */
import { PDFViewer } from '#/components/viewers/PDFViewer';
import { safeFileName } from '#/core/device/safeFileName';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useFundDocumentQuery } from './documents.generated';
import { useFundDocumentTypeTranslation } from './fundDocuments';

export function MutualFundDocumentScreen({ route }: ScreenProps<'MutualFundDocument'>) {
  const { isin, document } = route.params;
  const { translateDocumentTitle } = useFundDocumentTypeTranslation();
  const title = translateDocumentTitle(document.type, 'MutualFundDocumentScreen');
  // With no-cache the file is not written to Apollo's cache, where its base64 text would stay in
  // memory.
  const file = useQueryState(
    useFundDocumentQuery({ variables: { isin, type: document.type }, fetchPolicy: 'no-cache' }),
    (data) => data.fundDocument,
  );

  return (
    <PDFViewer
      title={title}
      pdfBase64={file.data}
      shareFileName={safeFileName(`${isin}_${title}`)}
      isLoading={file.isLoading}
      hasError={file.hasError}
      refetch={file.refetch}
    />
  );
}

import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';

export function InsuranceVersionedDocumentScreen({ route }: ScreenProps<'InsuranceVersionedDocumentScreen'>) {
  return (
    <VersionedDocumentScreen
      versionedDocumentType={VersionedDocumentTypes.Insurance}
      documentId={route.params.contentfulSectionId}
    />
  );
}

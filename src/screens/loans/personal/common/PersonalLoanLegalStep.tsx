import { VersionedDocumentScreen } from '#/components/legalDocument/VersionedDocumentScreen';
import { VersionedDocumentTypes } from '#/core/graphql/schema.generated';

type Props = { documentId: string; progressButtonLabel: string; onNextPress: () => void };

/** A document to agree to, under the application's own bar. */
export const PersonalLoanLegalStep = (step: Props) => (
  <VersionedDocumentScreen
    hasProgressButton
    hasTopBar={false}
    versionedDocumentType={VersionedDocumentTypes.PersonalLoan}
    pdfSafeAreaViewEdges={[]}
    {...step}
  />
);

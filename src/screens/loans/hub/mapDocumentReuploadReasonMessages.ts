/*
 * Turns the documents that an application requires into text keys that say what to send again and
 * why. Documents are grouped by type, their reasons collected and translated to keys, and a type
 * left without a reason is dropped.
 */
import type { DocumentType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { documentTypeToLabel, reuploadReasonToLabel } from '#/domain/credit/documents/documentLabels';
import { LocApplicationHistoryType } from '#/domain/credit/locApplication';

type RequiredDocument = {
  documentType?: DocumentType | null;
  reuploadReasons?: readonly string[] | null;
  reuploadReason?: string | null;
};

export type ReuploadMessage = { documentType: TextKey; reuploadReasons: TextKey[] };

function reasonsOf({ reuploadReasons, reuploadReason }: RequiredDocument): readonly string[] {
  // The single reason counts when the list is null or empty.
  if (reuploadReasons?.length) return reuploadReasons;
  return reuploadReason ? [reuploadReason] : [];
}

/** One message for each type of document that has to be sent again for a reason with a text. */
export function mapDocumentReuploadReasonMessages({
  requiredDocuments,
}: {
  requiredDocuments: readonly RequiredDocument[];
}): ReuploadMessage[] {
  // The set keeps types in order of first appearance; a null type becomes an empty array, which
  // flatMap removes.
  const types = new Set(requiredDocuments.flatMap(({ documentType }) => documentType ?? []));
  return [...types]
    .map((type) => ({
      documentType: documentTypeToLabel(type),
      reuploadReasons: requiredDocuments
        .filter(({ documentType }) => documentType === type)
        .flatMap(reasonsOf)
        .flatMap((reason) => reuploadReasonToLabel(reason, type, LocApplicationHistoryType.REUPLOAD_PENDING) ?? []),
    }))
    .filter(({ reuploadReasons }) => reuploadReasons.length > 0);
}

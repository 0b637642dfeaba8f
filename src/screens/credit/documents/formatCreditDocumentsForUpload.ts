import type { PickedFile } from '#/core/files/PickedFile';
import { DocumentSubType, type DocumentType } from '#/core/graphql/schema.generated';
import { pickedFiles } from '#/platform/filePicker/pickedFiles';

export type DocumentSelection = {
  documentType: DocumentType;
  requiredDocumentId: string;
  acceptedRawDocumentType?: DocumentSubType;
  files: readonly (Pick<PickedFile, 'uri'> & Partial<PickedFile>)[];
  /** Without files of its own, it takes those of the selection before it. */
  isSkipped?: boolean;
};

type UploadRecord = {
  filename: string;
  fileType: string;
  fileSize: number;
  fileMd5: string;
  documentTypes: DocumentType[];
  requiredDocumentId: string;
  acceptedRawDocumentType: DocumentSubType;
  uri: string;
};

const mapAcceptedRawDocumentType = (subType: DocumentSubType | undefined) => subType ?? DocumentSubType.Unknown;

/** One record for each distinct file. Fails when a file cannot be read. */
export async function formatCreditDocumentsForUpload(
  selections: readonly DocumentSelection[],
): Promise<UploadRecord[]> {
  const records = new Map<string, Omit<UploadRecord, 'fileSize' | 'fileMd5'>>();

  selections.forEach(({ files, isSkipped, documentType, requiredDocumentId, acceptedRawDocumentType }, index) => {
    const proofs = files.length === 0 && isSkipped ? (selections[index - 1]?.files ?? []) : files;
    for (const { uri, fileName = '', type = '' } of proofs) {
      const earlier = records.get(uri) ?? { uri, filename: fileName, fileType: type, documentTypes: [] };
      records.set(uri, {
        ...earlier,
        documentTypes: [...earlier.documentTypes, documentType],
        requiredDocumentId,
        acceptedRawDocumentType: mapAcceptedRawDocumentType(acceptedRawDocumentType),
      });
    }
  });

  // The file system takes the address as the picker gave it, so a "%" in a name does no harm.
  return Promise.all(
    Array.from(records.values(), async (record) => {
      const [fileMd5, fileSize] = await Promise.all([pickedFiles.md5Of(record.uri), pickedFiles.sizeOf(record.uri)]);
      return { ...record, fileMd5, fileSize };
    }),
  );
}

import { useState } from 'react';
import type { PickedFile } from '#/core/files/PickedFile';
import { DocumentSubType } from '#/core/graphql/schema.generated';
import type { RequiredDocument } from '#/domain/credit/documents/requiredDocuments';
import type { DocumentSelection } from '../formatCreditDocumentsForUpload';

type Entry = { subType?: DocumentSubType; files: readonly PickedFile[]; isSkipped?: boolean };

export type Requirement = Entry & {
  document: RequiredDocument;
  /** The bank statement picked just above would do here as well. */
  canShareFiles: boolean;
  isComplete: boolean;
  update(change: Partial<Entry>): void;
};

const STATEMENTS: (DocumentSubType | undefined)[] = [DocumentSubType.BankStatement, DocumentSubType.BankStatement3mth];

/** What the customer has picked for each document that is still needed. */
export function useCreditDocumentUploadData(requiredDocuments: readonly RequiredDocument[]) {
  const [entries, setEntries] = useState<Record<number, Entry>>({});

  const requirements = requiredDocuments
    .filter(({ active, documentSubTypes }) => active && documentSubTypes.length > 0)
    .map((document, index): Requirement => {
      const entry = entries[index] ?? { files: [] };
      const above = entries[index - 1];
      const canShareFiles =
        Boolean(above?.files.length) &&
        STATEMENTS.includes(above?.subType) &&
        document.documentSubTypes.includes(DocumentSubType.BankStatement);
      const isSkipped = canShareFiles && entry.files.length === 0 && Boolean(entry.isSkipped);
      return {
        ...entry,
        document,
        canShareFiles,
        isSkipped,
        isComplete: isSkipped || entry.files.length > 0,
        update: (change) => setEntries((all) => ({ ...all, [index]: { files: [], ...all[index], ...change } })),
      };
    });

  const selections = requirements.map(
    ({ document, subType, files, isSkipped }, index): DocumentSelection => ({
      documentType: document.documentType,
      requiredDocumentId: document.requiredDocumentId,
      acceptedRawDocumentType: isSkipped ? entries[index - 1]?.subType : subType,
      files,
      isSkipped,
    }),
  );

  return { requirements, selections, isComplete: requirements.every(({ isComplete }) => isComplete) };
}

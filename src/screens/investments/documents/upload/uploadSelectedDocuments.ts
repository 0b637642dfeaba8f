import type { PickedFile } from '#/core/files/PickedFile';
import { uploadFile } from '#/core/files/uploadFile';
import { apolloClient } from '#/core/graphql/apolloClient';
import { InvestmentAdditionalDocumentStatus, type InvestmentDocumentType } from '#/core/graphql/schema.generated';
import {
  GetInvestmentAccountAdditionalDocumentsDocument,
  InitInvestmentAccountDocumentUploadDocument,
} from '../documents.generated';

export type InvestmentDocumentUploadEntry = { type: InvestmentDocumentType; file?: PickedFile };

/** Phones name JPEG pictures in two ways, and the storage knows one. */
const withKnownType = (file: PickedFile): PickedFile => ({
  ...file,
  type: file.type === 'image/jpg' ? 'image/jpeg' : file.type,
});

/** A file whose answer was lost may have been accepted since, and then the bank takes no other for its document. */
const isAccepted = async (accountId: string, documentType: InvestmentDocumentType) =>
  (await readAdditionalDocuments(accountId)).some(
    ({ type, status }) => type === documentType && status === InvestmentAdditionalDocumentStatus.Accepted,
  );

/**
 * One file after the other; the first failure ends it. `posted` remembers what has arrived, so that a second try
 * sends the rest only.
 */
export async function uploadSelectedDocuments(
  accountId: string | null,
  entries: readonly InvestmentDocumentUploadEntry[],
  posted: Set<PickedFile>,
): Promise<void> {
  for (const { type: documentType, file } of entries) {
    if (!file || posted.has(file)) continue;
    if (!accountId) throw new Error('There is no investment account to upload to.');
    if (!file.fileName || !file.fileSize || !file.type) throw new Error('The file is not complete.');

    await uploadFile(withKnownType(file), async (documentUploadRequest) => {
      const { data } = await apolloClient.mutate({
        mutation: InitInvestmentAccountDocumentUploadDocument,
        variables: { input: { accountId, documentType, documentUploadRequest } },
      });
      return data?.initInvestmentAccountDocumentUpload;
    }).catch(async (error) => {
      if (!(await isAccepted(accountId, documentType).catch(() => false))) throw error;
    });
    posted.add(file);
  }
}

/** What is still asked for, past the cache. */
export async function readAdditionalDocuments(accountId: string) {
  const { data } = await apolloClient.query({
    query: GetInvestmentAccountAdditionalDocumentsDocument,
    variables: { input: { accountId } },
    fetchPolicy: 'network-only',
  });
  return data?.investmentAccountAdditionalDocuments ?? [];
}

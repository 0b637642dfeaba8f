import { AppError } from '#/core/errors/AppError';
import type { PickedFile } from '#/core/files/PickedFile';
import { uploadFile } from '#/core/files/uploadFile';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CustomerDocumentUploadStatus, type DocumentUploadRequestContextInput } from '#/core/graphql/schema.generated';
import { OnboardingAppErrorCodes } from '../OnboardingErrors';
import { TravelRecordErrorCodes } from './TravelRecordErrors';
import { CreateDocumentUploadDocument, CustomerDocumentUploadDocument } from './travelRecord.generated';

export const TRAVEL_RECORD_FILE_TYPE = 'application/pdf';

export const travelRecordUploadErrorCodes = {
  documentInvalidFile: TravelRecordErrorCodes.travelRecordDocumentInvalidFile,
  noDataReturnedFromGqlRequest: OnboardingAppErrorCodes.noDataReturnedFromGqlRequest,
};

type Upload = {
  /** An upload that was begun earlier. */
  documentUploadId?: string;
  file: PickedFile;
  mockContextId?: string;
  requestContext: DocumentUploadRequestContextInput;
  errorCodes: Record<keyof typeof travelRecordUploadErrorCodes, string>;
  onDocumentUploadInitialized: (documentUploadId: string) => Promise<unknown>;
};

/** An upload that has had its file keeps its verdict, so a second file needs a new one. */
async function isWaitingForFile(documentUploadId: string): Promise<boolean> {
  const { data } = await apolloClient.query({
    query: CustomerDocumentUploadDocument,
    variables: { documentUploadId },
    fetchPolicy: 'no-cache',
  });
  return data?.customer.documentUpload.status === CustomerDocumentUploadStatus.Created;
}

/** Resolves only when the file has arrived. */
export async function uploadTravelRecord({
  documentUploadId: begun,
  file,
  mockContextId,
  requestContext,
  errorCodes,
  onDocumentUploadInitialized,
}: Upload) {
  if (file.type !== TRAVEL_RECORD_FILE_TYPE) throw new AppError(errorCodes.documentInvalidFile);
  const documentUploadId = begun && (await isWaitingForFile(begun)) ? begun : undefined;

  await uploadFile(file, async (request) => {
    const { data } = await apolloClient.mutate({
      mutation: CreateDocumentUploadDocument,
      variables: { input: { documentUploadId, mockContextId, requestContext, file: request } },
    });
    if (!data?.createDocumentUpload) throw new AppError(errorCodes.noDataReturnedFromGqlRequest);
    await onDocumentUploadInitialized(data.createDocumentUpload.documentUploadId);
    return data.createDocumentUpload;
  });
}

import { AppError } from '#/core/errors/AppError';
import { uploadFile } from '#/core/files/uploadFile';
import { apolloClient } from '#/core/graphql/apolloClient';
import type {
  ChatFileUploadInput,
  DownloadFileInput,
  FileUploadEventConversationType,
  FileUploadEventStatus,
} from '#/core/graphql/schema.generated';
import { pickedFiles } from '#/platform/filePicker/pickedFiles';
import { FileTransferErrorCodes } from '../state/ChatErrorCodes';
import type { ChatMedia, ChatMessage } from '../state/ChatMessage';
import {
  GeneratePresignFileUploadMetaDataDocument,
  GetDownloadFilePresignedUrlDocument,
} from './fileTransfer.generated';

export type UploadOutcome = {
  conversationType?: FileUploadEventConversationType;
  chatDetails?: { chatMessageId?: string; chatChannelId?: string; chatThreadId?: string };
  uploadId?: string;
  uploadStatus?: FileUploadEventStatus;
  fileType?: string;
  filename?: string;
};

declare module '#/core/events/ServerEvent' {
  interface EventPayloads {
    FileUploadCompletedEvent: UploadOutcome;
  }
}

export type LinkPolicy = 'cache-first' | 'network-only';

export async function getFileUploadPresignedMetaDataFromGql(input: ChatFileUploadInput) {
  const { data } = await apolloClient.mutate({
    mutation: GeneratePresignFileUploadMetaDataDocument,
    variables: { input },
  });
  const form = data?.generatePresignFileUploadMetaData;
  if (!form) throw new AppError(FileTransferErrorCodes.unableToGeneratePresignUploadMetaData);
  return form;
}

export async function getFileDownloadPresignedUrl(input: DownloadFileInput, fetchPolicy: LinkPolicy = 'cache-first') {
  const { data } = await apolloClient.query({
    query: GetDownloadFilePresignedUrlDocument,
    variables: { input },
    fetchPolicy,
  });
  const link = data?.getDownloadFilePresignedUrl;
  if (!link) throw new AppError(FileTransferErrorCodes.unableToGetFileDownloadPresignedUrl);
  return link;
}

type Transfer = Omit<ChatFileUploadInput, 'file'> & { file: ChatMedia };

/** Resolves when storage has the file. Whether it can be sent, only the bank's event tells. */
export async function uploadFileTransfer({ file: media, ...ids }: Transfer): Promise<void> {
  if (!media.file) throw new AppError(FileTransferErrorCodes.unableToGeneratePresignUploadMetaData);
  await uploadFile(media.file, (file) => getFileUploadPresignedMetaDataFromGql({ ...ids, file }));
}

/** The media message for a checked upload. What the event leaves out comes from the attachment. */
export const toOutgoingMedia = (uploadId: string, outcome: UploadOutcome, media: ChatMedia) => ({
  uploadId,
  fileType: outcome.fileType ?? media.fileType ?? '',
  fileName: outcome.filename ?? media.fileName ?? '',
  mediaType: media.mediaType,
});

/** They can be identity documents, and the bank has them now. A copy that stays goes at logout. */
export async function removeDeliveredCopies(messages: readonly ChatMessage[]): Promise<void> {
  const copies = messages.flatMap(({ media }) => (media?.uploadId && media.file?.uri) || []);
  await Promise.allSettled(copies.map(async (uri) => pickedFiles.remove(uri)));
}

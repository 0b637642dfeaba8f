import { useRef, useState } from 'react';
import { uploadFile } from '#/core/files/uploadFile';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { CreditDocumentsUploadType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import {
  CreditRiskUploadedDocumentsListDocument,
  RegisterCreditDocumentsDocument,
  SubmitCreditDocumentsDocument,
} from '#/domain/credit/documents/documents.generated';
import { type DocumentSelection, formatCreditDocumentsForUpload } from '../formatCreditDocumentsForUpload';
import { useCacheInvalidationAfterDocumentUpload } from './useCacheInvalidationAfterDocumentUpload';

type Process = { customerDocumentsUploadId: string; journey: CreditDocumentsUploadType };

async function sendFiles(process: Process, selections: readonly DocumentSelection[]): Promise<string[]> {
  const records = await formatCreditDocumentsForUpload(selections);
  const { data } = await apolloClient.mutate({
    mutation: RegisterCreditDocumentsDocument,
    variables: { input: { ...process, records: records.map(({ uri, ...record }) => record) } },
  });
  return Promise.all(
    records.map(async ({ uri, filename: fileName, fileSize, fileType: type }, index) => {
      const form = await uploadFile(
        { uri, fileName, fileSize, type },
        async () => data?.registerCreditDocuments[index],
      );
      return form.uploadId;
    }),
  );
}

async function handIn({ customerDocumentsUploadId }: Process, uploadIds: string[]) {
  const { data } = await apolloClient.mutate({
    mutation: SubmitCreditDocumentsDocument,
    variables: { input: { customerDocumentsUploadId, uploadIds } },
  });
  if (!data?.submitCreditDocuments) throw new Error('The bank did not confirm the documents.');
}

/** The answer may have been lost after the bank took the documents. */
async function wasHandedIn({ customerDocumentsUploadId, journey: type }: Process) {
  const { data } = await apolloClient.query({
    query: CreditRiskUploadedDocumentsListDocument,
    variables: { type, customerDocumentsUploadIds: [customerDocumentsUploadId] },
    fetchPolicy: 'no-cache',
  });
  return data?.creditRiskUploadedDocumentsList[0]?.history.at(-1)?.type.endsWith('UPLOAD_DONE') ?? false;
}

async function upload(process: Process, selections: readonly DocumentSelection[]): Promise<boolean> {
  try {
    await handIn(process, await sendFiles(process, selections));
    return true;
  } catch (error) {
    Logger.warn(error, { journey: process.journey }, { squad: Squad.LENDING, journey: Journey.SHARED });
    return wasHandedIn(process).catch(() => false);
  }
}

/** `onEnd` is told true only when every file has arrived and the bank has taken them. */
export function useCreditDocumentsUpload(process: Process, onEnd: (isHandedIn: boolean) => void) {
  const { invalidateCacheForCreditRiskDocumentUpload } = useCacheInvalidationAfterDocumentUpload(process);
  const [isUploading, setIsUploading] = useState(false);
  const isRunning = useRef(false);

  async function submit(selections: readonly DocumentSelection[]) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsUploading(true);
    const isHandedIn = await upload(process, selections);
    isRunning.current = false;
    setIsUploading(false);
    if (isHandedIn) invalidateCacheForCreditRiskDocumentUpload();
    onEnd(isHandedIn);
  }

  return { submit, isUploading };
}

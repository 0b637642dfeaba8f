import { useRef, useState } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { uploadFile } from '#/core/files/uploadFile';
import { apolloClient } from '#/core/graphql/apolloClient';
import { type CreditDocumentsUploadType, GqlErrorCodes } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { isRefusal } from '#/core/submission/isRefusal';
import {
  CreditRiskUploadedDocumentsListDocument,
  RegisterCreditDocumentsDocument,
  SubmitCreditDocumentsDocument,
} from '#/domain/credit/documents/documents.generated';
import { type DocumentSelection, formatCreditDocumentsForUpload } from '../formatCreditDocumentsForUpload';
import { useCacheInvalidationAfterDocumentUpload } from './useCacheInvalidationAfterDocumentUpload';

type Process = { customerDocumentsUploadId: string; journey: CreditDocumentsUploadType };

/** One file after the other, so that a slow line brings each in time. `arrived` spares a second go what it has sent. */
async function sendFiles(process: Process, selections: readonly DocumentSelection[], arrived: Map<string, string>) {
  const uploadIds: string[] = [];
  for (const { uri, ...record } of await formatCreditDocumentsForUpload(selections)) {
    const { filename: fileName, fileSize, fileType: type } = record;
    const file = JSON.stringify([uri, record]);
    const send = () =>
      uploadFile({ uri, fileName, fileSize, type }, async () => {
        const { data } = await apolloClient.mutate({
          mutation: RegisterCreditDocumentsDocument,
          variables: { input: { ...process, records: [record] } },
        });
        return data?.registerCreditDocuments[0];
      });
    const uploadId = arrived.get(file) ?? (await send()).uploadId;
    arrived.set(file, uploadId);
    uploadIds.push(uploadId);
  }
  return uploadIds;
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

/** `ended`: the bank asks for them no longer, as when another window has withdrawn the application. */
type Outcome = 'handedIn' | 'ended' | 'failed';

async function upload(
  process: Process,
  selections: readonly DocumentSelection[],
  arrived: Map<string, string>,
): Promise<Outcome> {
  try {
    await handIn(process, await sendFiles(process, selections, arrived));
    return 'handedIn';
  } catch (error) {
    Logger.warn(error, { journey: process.journey }, { squad: Squad.LENDING, journey: Journey.SHARED });
    if (await wasHandedIn(process).catch(() => false)) return 'handedIn';
    if (isRefusal(error)) arrived.clear();
    return ErrorService.getErrorCode(error) === GqlErrorCodes.Forbidden ? 'ended' : 'failed';
  }
}

/** `handedIn` means that every file has arrived and the bank has taken them. */
export function useCreditDocumentsUpload(process: Process, onEnd: (outcome: Outcome) => void) {
  const { invalidateCacheForCreditRiskDocumentUpload } = useCacheInvalidationAfterDocumentUpload(process);
  const [isUploading, setIsUploading] = useState(false);
  const isRunning = useRef(false);
  const arrived = useRef(new Map<string, string>());

  async function submit(selections: readonly DocumentSelection[]) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsUploading(true);
    const outcome = await upload(process, selections, arrived.current);
    isRunning.current = false;
    setIsUploading(false);
    if (outcome !== 'failed') invalidateCacheForCreditRiskDocumentUpload();
    onEnd(outcome);
  }

  return { submit, isUploading };
}

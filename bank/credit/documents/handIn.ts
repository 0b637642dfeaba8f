import { createUploadForm, findUpload } from '../../base/uploads.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { BankError, forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { RegisterCreditDocumentsInput, SubmitCreditDocumentsInput } from '../../frame/schema.generated.ts';
import { later, SECOND } from '../../frame/time.ts';
import {
  type DocumentProcess,
  isCaseOpen,
  isWaitingForFiles,
  journeyOf,
  missingDocumentsOf,
  ownProcess,
  recordEvent,
} from './processes.ts';

const FILE_TYPES = ['application/pdf', 'image/jpeg', 'image/png', 'image/heic'];
const REVIEW_TIME = 10 * SECOND;

export const takesFiles = (bank: Bank, process: DocumentProcess) =>
  isWaitingForFiles(process) && isCaseOpen(bank, process);

function requireOpen(bank: Bank, process: DocumentProcess) {
  if (!takesFiles(bank, process)) throw forbidden('request for documents');
}

export function registerDocuments(context: Context, input: RegisterCreditDocumentsInput) {
  const process = ownProcess(context.bank, currentCustomer(context).id, input.customerDocumentsUploadId);
  if (process.journey !== input.journey) throw forbidden('upload');
  requireOpen(context.bank, process);
  if (input.records.some(({ fileType }) => !FILE_TYPES.includes(fileType))) {
    throw new BankError('ERR_CRDU_400_001', 'A file is neither a PDF nor a picture.');
  }

  return input.records.map(({ filename: fileName, fileType, fileSize, fileMd5, ...record }) => {
    const form = createUploadForm(context, { fileName, fileType, fileSize, fileMd5 });
    process.uploads.push({
      uploadId: form.uploadId,
      fileName,
      documentTypes: record.documentTypes,
      documentSubType: record.acceptedRawDocumentType,
      status: 'ANNOUNCED',
    });
    return form;
  });
}

export function submitDocuments(
  context: Context,
  { customerDocumentsUploadId, uploadIds }: SubmitCreditDocumentsInput,
) {
  const { bank } = context;
  const process = ownProcess(bank, currentCustomer(context).id, customerDocumentsUploadId);
  const files = process.uploads.filter(({ uploadId }) => uploadIds.includes(uploadId));
  if (files.length !== uploadIds.length) throw forbidden('file');
  if (files.length > 0 && files.every(({ status }) => status !== 'ANNOUNCED')) return process;

  requireOpen(bank, process);
  const hasArrived = files.every(
    ({ uploadId, status }) => status === 'ANNOUNCED' && findUpload(bank, uploadId)?.receivedAt,
  );
  const covered = files.flatMap(({ documentTypes }) => documentTypes);
  if (!hasArrived || missingDocumentsOf(process).some(({ documentType }) => !covered.includes(documentType))) {
    throw invalidInput('A document is missing.');
  }

  for (const file of files) file.status = 'SUBMITTED';
  for (const document of process.requiredDocuments) document.reuploadReasons = [];
  recordEvent(bank, process, process.history.length > 1 ? 'REUPLOAD_DONE' : 'UPLOAD_DONE');
  process.reviewAt = later(bank.clock.now(), REVIEW_TIME);
  journeyOf(bank, process)?.onSubmitted?.(bank, process);
  return process;
}

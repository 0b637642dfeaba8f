/*
 * Follows a travel record from the upload form to its acceptance on the application. Creating an
 * upload adds an entry to the bank state, and its status is worked out on each read from the
 * file's arrival and the bank's clock. The customer document id is shown once that status is
 * COMPLETED, and updateOnboardingContext accepts no other id, so a client has to wait and read
 * before it can finish the question.
 */
import { randomUUID } from 'node:crypto';
import { createUploadForm, findUpload } from '../../base/uploads.ts';
import { type Customer, currentCustomer } from '../../customer/customer.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type {
  CreateDocumentUploadInput,
  CustomerDocumentUploadStatus,
  UpdateOnboardingContextInput,
} from '../../frame/schema.generated.ts';
import { later, SECOND } from '../../frame/time.ts';
import { findApplication, openApplication, storyOf } from '../applications.ts';

const PROCESSING_TIME = 4 * SECOND;
const FIRST_RECORD_FAILS = '09';

interface DocumentUpload {
  readonly id: string;
  readonly customerId: string;
  readonly customerDocumentId: string;
  readonly isReadable: boolean;
  /** The latest form that was handed out for it. */
  uploadId: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    documentUploads: DocumentUpload[];
  }
}

declare module '../applications.ts' {
  interface Application {
    travelRecord?: { sotrDocumentUploadId: string; sotrCustomerDocumentId?: string };
  }
}

const uploadsOf = (bank: Bank, customer: Customer) =>
  bank.state.documentUploads.filter(({ customerId }) => customerId === customer.id);

/**
 * An unknown id and one that belongs to another customer give the same error.
 */
function ownUpload(bank: Bank, customer: Customer, id: string | undefined): DocumentUpload {
  const upload = uploadsOf(bank, customer).find((own) => own.id === id);
  if (!upload) throw forbidden('upload');
  return upload;
}

function statusOf(bank: Bank, { uploadId, isReadable }: DocumentUpload): CustomerDocumentUploadStatus {
  const file = findUpload(bank, uploadId);
  if (!file?.receivedAt) return 'CREATED';
  // Both sides are ISO text, which sorts by time: a file received at 10:00:00 is in processing
  // until 10:00:04, when the comparison turns false.
  if (later(file.receivedAt, PROCESSING_TIME) > bank.clock.now().toISOString()) return 'PROCESSING';
  return isReadable && file.fileType === 'application/pdf' ? 'COMPLETED' : 'FAILED';
}

export function readDocumentUpload(bank: Bank, customer: Customer, id: string | undefined) {
  const upload = ownUpload(bank, customer, id);
  const status = statusOf(bank, upload);
  return { status, customerDocumentId: status === 'COMPLETED' ? upload.customerDocumentId : null };
}

export function createDocumentUpload(context: Context, { documentUploadId, file }: CreateDocumentUploadInput) {
  const { bank } = context;
  const customer = currentCustomer(context);
  const begun = documentUploadId ? ownUpload(bank, customer, documentUploadId) : undefined;
  // A form can be renewed only while no file has arrived, so a status never falls back to CREATED.
  if (begun && statusOf(bank, begun) !== 'CREATED') throw invalidInput('This upload already has its file.');

  const form = createUploadForm(context, file);
  // The entry keeps its id but follows the new form, so a file sent through the older one is not
  // noticed. The id comes after the spread to override the form's own.
  if (begun) {
    begun.uploadId = form.uploadId;
    return { ...form, documentUploadId: begun.id };
  }
  // Readability is fixed here, with the count taken before the push: in story '09' the first
  // upload is unreadable and later ones are readable.
  bank.state.documentUploads.push({
    id: form.documentUploadId,
    customerId: customer.id,
    customerDocumentId: randomUUID(),
    isReadable: storyOf(customer) !== FIRST_RECORD_FAILS || uploadsOf(bank, customer).length > 0,
    uploadId: form.uploadId,
  });
  return form;
}

export const contextOf = (bank: Bank, customer: Customer) => ({
  id: `context-${customer.id}`,
  ...findApplication(bank, customer)?.travelRecord,
});

export function updateOnboardingContext(context: Context, input: UpdateOnboardingContextInput) {
  const { bank } = context;
  const { customer, application } = openApplication(context);
  if (input.onboardingContextId !== contextOf(bank, customer).id) throw forbidden('application');

  // Once an upload is linked, its id may be left out. With neither an input nor a stored id the
  // lookup finds nothing and refuses.
  const upload = ownUpload(
    bank,
    customer,
    input.sotrDocumentUploadId ?? application.travelRecord?.sotrDocumentUploadId,
  );
  const sotrCustomerDocumentId = input.sotrCustomerDocumentId ?? undefined;
  const accepted = readDocumentUpload(bank, customer, upload.id).customerDocumentId;
  if (sotrCustomerDocumentId && sotrCustomerDocumentId !== accepted) throw forbidden('document');
  // Replaces the whole record: an update without a document id clears one accepted before, and the
  // question counts as missing again.
  application.travelRecord = { sotrDocumentUploadId: upload.id, sotrCustomerDocumentId };
  return contextOf(bank, customer);
}

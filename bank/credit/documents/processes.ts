import { randomUUID } from 'node:crypto';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { CreditDocumentsUploadType, DocumentSubType, DocumentType } from '../../frame/schema.generated.ts';
import { addDays, dayOf, endOfDay } from '../../frame/time.ts';

export interface RequiredDocument {
  readonly requiredDocumentId: string;
  readonly documentType: DocumentType;
  readonly acceptedProofs: DocumentSubType[];
  reuploadReasons: string[];
  active: boolean;
}

export interface DocumentFile {
  readonly uploadId: string;
  readonly fileName: string;
  readonly documentTypes: readonly DocumentType[];
  readonly documentSubType: DocumentSubType;
  status: 'ANNOUNCED' | 'SUBMITTED' | 'ACCEPTED' | 'REFUSED';
}

interface DocumentEvent {
  readonly type: 'UPLOAD_PENDING' | 'UPLOAD_DONE' | 'REUPLOAD_PENDING' | 'REUPLOAD_DONE' | 'AV_SCAN_FAILED';
  readonly createdAt: string;
  readonly documents: { documentType: DocumentType; documentSubType?: DocumentSubType; reuploadReasons: string[] }[];
}

interface Case {
  readonly customerId: string;
  readonly journey: CreditDocumentsUploadType;
  /** The id of the application, or of the loan. */
  readonly caseId: string;
}

export interface DocumentProcess extends Case {
  readonly id: string;
  readonly requiredDocuments: RequiredDocument[];
  readonly history: DocumentEvent[];
  readonly uploads: DocumentFile[];
  /** When the files that were handed in are looked at. */
  reviewAt?: string;
}

/** What the domain that asked for documents does at each turn. */
export interface DocumentJourney {
  /** False for a case that has ended in another way, and takes no more files. */
  isOpen?(bank: Bank, process: DocumentProcess): boolean;
  onSubmitted?(bank: Bank, process: DocumentProcess): void;
  onRefused?(bank: Bank, process: DocumentProcess): void;
  onAccepted(bank: Bank, process: DocumentProcess): void;
  /** The customer has sent nothing for so long that the case ends. Without this, it waits on. */
  onLapsed?(bank: Bank, process: DocumentProcess): void;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    documentProcesses?: DocumentProcess[];
  }
  interface Domain {
    readonly documentJourneys?: Partial<Record<CreditDocumentsUploadType, DocumentJourney>>;
  }
  interface Sources {
    DocumentUploadProcess: DocumentProcess;
  }
}

/** From the latest request on. */
export const DAYS_TO_SEND = 30;

const INCOME_PROOFS: DocumentSubType[] = ['BANK_STATEMENT_3MTH', 'PAYSLIP', 'TAX_DEMAND_NOTE'];

/** Any domain's seed may ask for documents, so the list begins with its first use. */
export function allProcesses({ state }: Bank): DocumentProcess[] {
  state.documentProcesses ??= [];
  return state.documentProcesses;
}

export const journeyOf = (bank: Bank, { journey }: DocumentProcess) =>
  bank.domains.map(({ documentJourneys }) => documentJourneys?.[journey]).find(Boolean);

export const processOfCase = (bank: Bank, caseId: string) =>
  allProcesses(bank).findLast((process) => process.caseId === caseId);

export function ownProcess(bank: Bank, customerId: string, id: string): DocumentProcess {
  const process = allProcesses(bank).find((each) => each.id === id && each.customerId === customerId);
  if (!process) throw forbidden('upload');
  return process;
}

export const missingDocumentsOf = ({ requiredDocuments }: DocumentProcess) =>
  requiredDocuments.filter(({ active }) => active);

export const isWaitingForFiles = (process: DocumentProcess) =>
  !process.reviewAt && missingDocumentsOf(process).length > 0;

/** When the time to send what is missing has passed. */
export function lastMomentFor(process: DocumentProcess): string | undefined {
  const asked = process.history.at(-1);
  return asked && isWaitingForFiles(process) ? endOfDay(addDays(dayOf(asked.createdAt), DAYS_TO_SEND)) : undefined;
}

export const isCaseOpen = (bank: Bank, process: DocumentProcess) =>
  journeyOf(bank, process)?.isOpen?.(bank, process) ?? true;

/** Notes an event about the documents that are not accepted yet. */
export function recordEvent(bank: Bank, process: DocumentProcess, type: DocumentEvent['type']): void {
  const documents = missingDocumentsOf(process).map(({ documentType, reuploadReasons }) => ({
    documentType,
    documentSubType: process.uploads.findLast(({ documentTypes }) => documentTypes.includes(documentType))
      ?.documentSubType,
    reuploadReasons: [...reuploadReasons],
  }));
  process.history.push({ type, createdAt: bank.clock.now().toISOString(), documents });
}

export function askForDocuments(bank: Bank, about: Case, types: readonly DocumentType[]): DocumentProcess {
  const requiredDocuments = types.map((documentType) => ({
    requiredDocumentId: randomUUID(),
    documentType,
    acceptedProofs: documentType === 'INCOME_PROOF' ? [...INCOME_PROOFS] : [],
    reuploadReasons: [],
    active: true,
  }));
  const process = { ...about, id: randomUUID(), requiredDocuments, history: [], uploads: [] };
  allProcesses(bank).push(process);
  recordEvent(bank, process, 'UPLOAD_PENDING');
  return process;
}

/*
 * Turns document types, subtypes and reupload reasons into text keys. The lookups for types and
 * subtypes end in a general label, so they give a key even for a value that the tables lack. The
 * lookup for reasons may give nothing, and callers must handle that. The first import is there for
 * its effect: it loads the texts that these keys refer to.
 */
import './documentLabelTexts';
import { CreditAccountApplicationHistoryType, DocumentSubType, DocumentType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';

/**
 * Partial, because types left out, such as OTHER_PROOF, are meant to fall through to "others".
 */
const CATEGORIES: Partial<Record<DocumentType, TextKey>> = {
  [DocumentType.IncomeProof]: 'lending.credit.documentUpload.category.incomeProof',
  [DocumentType.AddressProof]: 'lending.credit.documentUpload.category.addressProof',
  [DocumentType.AumProof]: 'lending.credit.documentUpload.category.assetProof',
  [DocumentType.StudentIdProof]: 'lending.credit.documentUpload.category.studentId',
};

const SUB_TYPES: Partial<Record<DocumentSubType, TextKey>> = {
  BANK_STATEMENT: 'lending.credit.documentUpload.documentType.bankStatement',
  BANK_STATEMENT_3MTH: 'lending.credit.documentUpload.documentType.bankStatement3Month',
  MOBILE_TELECOM_BILL: 'lending.credit.documentUpload.documentType.mobileBill',
  PAYSLIP: 'lending.credit.documentUpload.documentType.payslip',
  STUDENT_ID: 'lending.credit.documentUpload.documentType.studentId',
  TAX_DEMAND_NOTE: 'lending.credit.documentUpload.documentType.taxDemandNote',
  TAX_DEMAND_NOTE_AND_BANK_STATEMENT: 'lending.credit.documentUpload.documentType.taxDemandNoteAndBankStatement',
  UTILITY_BILL: 'lending.credit.documentUpload.documentType.utilityBill',
};

/**
 * Same subtypes as above, but with the longer wording, such as "Latest payslip" for "Payslip".
 */
const MENU_LABELS: Partial<Record<DocumentSubType, TextKey>> = {
  BANK_STATEMENT: 'lending.credit.documentUpload.documentSubType.bankStatement',
  BANK_STATEMENT_3MTH: 'lending.credit.documentUpload.documentSubType.bankStatement3Month',
  MOBILE_TELECOM_BILL: 'lending.credit.documentUpload.documentSubType.mobileBill',
  PAYSLIP: 'lending.credit.documentUpload.documentSubType.payslip',
  STUDENT_ID: 'lending.credit.documentUpload.documentSubType.studentId',
  TAX_DEMAND_NOTE: 'lending.credit.documentUpload.documentSubType.taxDemandNote',
  TAX_DEMAND_NOTE_AND_BANK_STATEMENT: 'lending.credit.documentUpload.documentSubType.taxDemandNoteAndBankStatement',
  UTILITY_BILL: 'lending.credit.documentUpload.documentSubType.utilityBill',
};

/**
 * Keyed by plain strings, since a reason arrives as free text. A Map also returns undefined for a
 * word like "constructor", where a plain object would find an inherited member.
 */
const REASONS = new Map<string, TextKey>([
  ['UNCLEAR', 'lending.credit.documentUpload.reason.unclear'],
  ['INCOMPLETE', 'lending.credit.documentUpload.reason.incomplete'],
  ['OUTDATED', 'lending.credit.documentUpload.reason.outdated'],
  ['NAME_MISMATCH', 'lending.credit.documentUpload.reason.nameMismatch'],
  ['WRONG_DOCUMENT', 'lending.credit.documentUpload.reason.wrongDocument'],
  ['INFECTED', 'lending.credit.documentUpload.reason.unsafeFile'],
]);

export const documentTypeToLabel = (type: DocumentType): TextKey =>
  CATEGORIES[type] ?? 'lending.credit.documentUpload.category.others';

/**
 * A missing subtype is looked up as Unknown, which has no entry in the table, so null, undefined
 * and Unknown all end at the same fallback label.
 */
export const documentSubTypeToLabel = (subType: DocumentSubType | null | undefined): TextKey =>
  SUB_TYPES[subType ?? DocumentSubType.Unknown] ?? 'lending.credit.documentUpload.documentType.unknown';

export const documentSubTypeToLabelV3 = (subType: DocumentSubType): TextKey =>
  MENU_LABELS[subType] ?? 'lending.credit.documentUpload.documentSubType.unknown';

/** Nothing for a reason that has no text. */
export function reuploadReasonToLabel(
  reason: string,
  documentType: DocumentType,
  historyType: string,
): TextKey | undefined {
  // Older events of a failed virus check give no reason of its own.
  if (historyType === CreditAccountApplicationHistoryType.AvScanFailed && reason === 'WRONG_DOCUMENT')
    return 'lending.credit.documentUpload.reason.unsafeFile';
  // A student ID has an end date, so "more than 3 months old" would be the wrong thing to say.
  // OUTDATED on a payslip still gives the 3 months text.
  const isExpiredCard = reason === 'OUTDATED' && documentType === DocumentType.StudentIdProof;
  return isExpiredCard ? 'lending.credit.documentUpload.reason.expired' : REASONS.get(reason);
}

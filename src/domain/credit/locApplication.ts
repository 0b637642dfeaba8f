/*
 * Describes credit applications under manual review, with their history and documents, and reads
 * free text into known values. Both readers fall back to a fixed value, so callers never have to
 * handle a missing one.
 */
import { mapStringToEnum } from '#/components/strings/mapStringToEnum';
import { DocumentSubType, type DocumentType } from '#/core/graphql/schema.generated';

export const LocApplicationStatus = {
  ACCEPTED: 'ACCEPTED',
  CANCELLED_BY_CUSTOMER: 'CANCELLED_BY_CUSTOMER',
  CANCELLED_BY_OPS: 'CANCELLED_BY_OPS',
  CREDIT_REFER: 'CREDIT_REFER',
  EXPIRED: 'EXPIRED',
  FRAUD_REFER: 'FRAUD_REFER',
  REJECTED: 'REJECTED',
  SAFESCAN_REFER: 'SAFESCAN_REFER',
  SUBMITTED: 'SUBMITTED',
  VERIFY: 'VERIFY',
} as const;
export type LocApplicationStatus = (typeof LocApplicationStatus)[keyof typeof LocApplicationStatus];

export const LocApplicationHistoryType = {
  AV_SCAN_FAILED: 'AV_SCAN_FAILED',
  REUPLOAD_DONE: 'REUPLOAD_DONE',
  REUPLOAD_PENDING: 'REUPLOAD_PENDING',
  UPLOAD_DONE: 'UPLOAD_DONE',
  UPLOAD_PENDING: 'UPLOAD_PENDING',
} as const;
export type LocApplicationHistoryType = (typeof LocApplicationHistoryType)[keyof typeof LocApplicationHistoryType];

/**
 * The reasons stay plain strings, so one without a label can still be carried along.
 */
export type LocApplicationDocument = {
  documentType: DocumentType;
  documentSubType: DocumentSubType;
  reuploadReasons: readonly string[];
};

export type LocApplicationHistory = {
  type: LocApplicationHistoryType;
  createdAt: string;
  documents: readonly LocApplicationDocument[];
};

export type LocManualReviewApplication = {
  id: string;
  status: LocApplicationStatus;
  history: readonly LocApplicationHistory[];
};

/**
 * A paper that the schema doesn't list, such as 'NEW_PAPER', becomes Unknown.
 */
export const getDocumentSubType = (text: string | null | undefined) =>
  mapStringToEnum(text, DocumentSubType) ?? DocumentSubType.Unknown;

/**
 * Missing or unrecognised text counts as SUBMITTED, so such an application looks undecided, not
 * rejected or accepted.
 */
export const getLocApplicationStatus = (text: string | null | undefined) =>
  mapStringToEnum(text, LocApplicationStatus) ?? LocApplicationStatus.SUBMITTED;

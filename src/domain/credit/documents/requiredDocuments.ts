/*
 * Brings requested documents from the server into one complete shape, without nulls, and removes
 * repeats. Both exported list functions convert first and then compare by a key of type and
 * papers. They differ in whether the order of the papers counts and in what happens to the reasons
 * of a repeat.
 */
import { DocumentSubType, type DocumentType } from '#/core/graphql/schema.generated';
import { getDocumentSubType } from '../locApplication';

export type RequiredDocument = {
  /** Empty for a document of a credit application. */
  requiredDocumentId: string;
  documentType: DocumentType;
  documentSubTypes: readonly DocumentSubType[];
  reuploadReasons: readonly string[];
  active: boolean;
};

type RequestedDocument<Proof> = {
  requiredDocumentId?: string | null;
  documentType: DocumentType;
  acceptedProofs?: readonly Proof[] | null;
  reuploadReasons?: readonly string[] | null;
  reuploadReason?: string | null;
  active?: boolean | null;
};

const { BankStatement, UtilityBill, MobileTelecomBill, StudentId, Unknown } = DocumentSubType;

/**
 * Used only when a request names no accepted proofs at all.
 */
const DEFAULT_SUB_TYPES: Partial<Record<DocumentType, readonly DocumentSubType[]>> = {
  ADDRESS_PROOF: [BankStatement, UtilityBill, MobileTelecomBill],
  STUDENT_ID_PROOF: [StudentId],
  AUM_PROOF: [BankStatement],
  INCOME_PROOF: [BankStatement],
  OTHER_PROOF: [Unknown],
  INAPPLICABLE: [],
};

export const getDocumentsSubType = (type: DocumentType) => DEFAULT_SUB_TYPES[type];

function toRequiredDocument(requested: RequestedDocument<string | null>): RequiredDocument {
  // A non-empty list of reasons wins over the single reason. Null and empty reasons are dropped,
  // so the result may be an empty list.
  const { documentType, acceptedProofs, reuploadReasons, reuploadReason } = requested;
  return {
    requiredDocumentId: requested.requiredDocumentId ?? '',
    documentType,
    documentSubTypes: acceptedProofs?.length
      ? acceptedProofs.filter(Boolean).map(getDocumentSubType)
      : (getDocumentsSubType(documentType) ?? []),
    reuploadReasons: (reuploadReasons?.length ? reuploadReasons : [reuploadReason]).flatMap((reason) => reason || []),
    active: requested.active ?? true,
  };
}

/** Requests of one type that accept the same papers, in any order, become one, with the reasons of all. */
export function getCreditUploadRequiredDocuments(requested: readonly RequestedDocument<string>[]): RequiredDocument[] {
  const groups = new Map<string, RequiredDocument>();
  for (const document of requested.map(toRequiredDocument)) {
    // Sorts a copy, because sort works in place and would change the order in which the papers are
    // shown.
    const key = `${document.documentType}-${[...document.documentSubTypes].sort().join(',')}`;
    // The first request of a group supplies the id, the active flag and the order of papers; later
    // ones add only reasons.
    const first = groups.get(key) ?? document;
    const reuploadReasons = [...new Set([...first.reuploadReasons, ...document.reuploadReasons])];
    // Setting an existing key keeps its place in the Map, so groups stay in the order of their
    // first request.
    groups.set(key, { ...first, reuploadReasons });
  }
  return [...groups.values()];
}

/** Of requests with the same type and the same papers in the same order, the first stays as it is. */
export function mapCreditUploadRequiredDocuments(process: {
  requiredDocuments: readonly RequestedDocument<string | null>[];
}): RequiredDocument[] {
  const documents = process.requiredDocuments.map(toRequiredDocument);
  const keys = documents.map(({ documentType, documentSubTypes }) => `${documentType}-${documentSubTypes.join(',')}`);
  // Keeps an entry only where its key occurs first: keys A, B, A keep 0 and 1.
  return documents.filter((_, index) => keys.indexOf(keys[index] ?? '') === index);
}

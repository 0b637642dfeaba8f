/*
 * Lists, for each document type, the example papers to suggest on upload, with an icon, a name and
 * a subtitle. The import of the texts is needed for the two subtitles.
 */
import './texts';
import type { DocumentSubType, DocumentType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { documentSubTypeToLabel } from './documentLabels';

type UploadHint = { icon: KivIconName; text: TextKey; subtitle: TextKey };

/**
 * Without a third argument the subtitle asks for the latest one.
 */
const hint = (
  icon: KivIconName,
  subType: DocumentSubType,
  subtitle: TextKey = 'lending.credit.documentUpload.upload.latest',
): UploadHint => ({ icon, text: documentSubTypeToLabel(subType), subtitle });

const bankStatement = hint('statement', 'BANK_STATEMENT');

const HINTS: Partial<Record<DocumentType, readonly UploadHint[]>> = {
  STUDENT_ID_PROOF: [hint('idCard', 'STUDENT_ID', 'lending.credit.documentUpload.upload.currentlyValid')],
  ADDRESS_PROOF: [bankStatement, hint('utilities', 'UTILITY_BILL'), hint('mobile', 'MOBILE_TELECOM_BILL')],
  AUM_PROOF: [bankStatement],
  INCOME_PROOF: [bankStatement, hint('statement', 'TAX_DEMAND_NOTE')],
  OTHER_PROOF: [hint('statement', 'UNKNOWN')],
  INAPPLICABLE: [],
};

/**
 * Undefined for a type without an entry, unlike INAPPLICABLE, which gives an empty list.
 */
export const getDocumentTypeDetails = (type: DocumentType) => HINTS[type];

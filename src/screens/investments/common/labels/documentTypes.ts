/*
 * Links each kind of document that the bank may ask for to its title, its requirements and the
 * papers accepted as proof. It hands out text keys, not texts, so the callers translate them. The
 * import without names brings in the module that defines those keys.
 */
import { InvestmentDocumentType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import './documentTexts';

/**
 * Each value repeats its key, and the type of the same name below is derived from them, so a new
 * entry extends both at once.
 */
export const InvestmentsDocumentSubType = {
  BANK_STATEMENT: 'BANK_STATEMENT',
  EMPLOYER_CONSENT_FORM: 'EMPLOYER_CONSENT_FORM',
  PAYSLIP: 'PAYSLIP',
  UTILITY_BILL: 'UTILITY_BILL',
} as const;
export type InvestmentsDocumentSubType = (typeof InvestmentsDocumentSubType)[keyof typeof InvestmentsDocumentSubType];

type DocumentDetailLine = { icon: KivIconName; text: TextKey };

/**
 * A full Record, so a subtype without a label does not compile. It has to stand above
 * DOCUMENT_TYPES, which reads from it while the module loads.
 */
const SUBTYPE_LABELS: Record<InvestmentsDocumentSubType, TextKey> = {
  BANK_STATEMENT: 'investments.onboarding.documentsUpload.documentType.bankStatement',
  EMPLOYER_CONSENT_FORM: 'investments.onboarding.documentsUpload.documentType.employerConsent',
  PAYSLIP: 'investments.onboarding.documentsUpload.documentType.payslip',
  UTILITY_BILL: 'investments.onboarding.documentsUpload.documentType.utilityBill',
};

type DocumentTypeTexts = { title: TextKey; requirements: TextKey; details: readonly DocumentDetailLine[] };

/**
 * Partial, unlike the labels above: a type may be left out here, and the lookups below then give
 * undefined.
 */
const DOCUMENT_TYPES: Partial<Record<InvestmentDocumentType, DocumentTypeTexts>> = {
  [InvestmentDocumentType.EmployerConsent]: {
    title: 'investments.onboarding.documentsUpload.category.employerConsent.title',
    requirements: 'investments.onboarding.documentsUpload.details.requirements.employerConsent',
    details: [{ icon: 'statement', text: SUBTYPE_LABELS.EMPLOYER_CONSENT_FORM }],
  },
  [InvestmentDocumentType.AddressProof]: {
    title: 'investments.onboarding.documentsUpload.category.addressProof.title',
    requirements: 'investments.onboarding.documentsUpload.details.requirements.addressProof',
    details: [
      { icon: 'statement', text: SUBTYPE_LABELS.BANK_STATEMENT },
      { icon: 'utilities', text: SUBTYPE_LABELS.UTILITY_BILL },
      { icon: 'user', text: SUBTYPE_LABELS.PAYSLIP },
    ],
  },
};

// The bank may ask for a document that this version does not know. Its callers then show nothing.
export const documentTypeToLabel = (type: InvestmentDocumentType) => DOCUMENT_TYPES[type]?.title;
export const documentTypeToRequirements = (type: InvestmentDocumentType) => DOCUMENT_TYPES[type]?.requirements;
/**
 * Gives the shared list itself and not a copy, which is why its type is readonly.
 */
export const getDocumentTypeDetails = (type: InvestmentDocumentType) => DOCUMENT_TYPES[type]?.details;
/** Nothing uses it yet. */
export const documentSubTypeToLabel = (type: InvestmentsDocumentSubType): TextKey | undefined => SUBTYPE_LABELS[type];

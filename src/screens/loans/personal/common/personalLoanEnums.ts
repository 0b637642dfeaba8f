// The values of the loan type, the marital status, the residential type and the autopay type are parts of text keys.

export const PersonalLoanType = {
  BALANCE_CONSOLIDATION: 'BALANCE_CONSOLIDATION',
  INSTALMENT_LOAN: 'INSTALMENT_LOAN',
  DEBT_RELIEF_PLAN: 'DEBT_RELIEF_PLAN',
} as const;
/**
 * The object and the type share one name: the object exists at run time, which the mappers need
 * for Object.values, and the type is the union of its values. A new member must also get a row in
 * SERVER_TYPES, or that table no longer compiles.
 */
export type PersonalLoanType = (typeof PersonalLoanType)[keyof typeof PersonalLoanType];

/**
 * Matched against the server's status string by mapPersonalLoanApplicationTerms.
 */
export const PersonalLoanApplicationStatus = {
  DRAFT: 'DRAFT',
  IN_PROGRESS: 'IN_PROGRESS',
} as const;
export type PersonalLoanApplicationStatus =
  (typeof PersonalLoanApplicationStatus)[keyof typeof PersonalLoanApplicationStatus];

/**
 * Sent as the legalScreenType parameter when a legal document is opened.
 */
export const PersonalLoanLegalScreens = {
  KEY_FACT_STATEMENT: 'KEY_FACT_STATEMENT',
  TERMS_AND_CONDITIONS: 'TERMS_AND_CONDITIONS',
} as const;
export type PersonalLoanLegalScreens = (typeof PersonalLoanLegalScreens)[keyof typeof PersonalLoanLegalScreens];

/**
 * A new member needs a row in the marital status table of the applicant mappers.
 */
export const MaritalStatus = {
  DIVORCED_OR_SEPARATED: 'DIVORCED_OR_SEPARATED',
  MARRIED: 'MARRIED',
  SINGLE: 'SINGLE',
  UNKNOWN: 'UNKNOWN',
} as const;
export type MaritalStatus = (typeof MaritalStatus)[keyof typeof MaritalStatus];

/**
 * Tells how an office address was obtained; it is translated in both directions because addresses
 * are read and sent back.
 */
export const OfficeAddressSourceType = {
  MANUAL: 'MANUAL',
  KIV_DATASET: 'KIV_DATASET',
  RAW: 'RAW',
} as const;
export type OfficeAddressSourceType = (typeof OfficeAddressSourceType)[keyof typeof OfficeAddressSourceType];

/**
 * These names are the app's own and partly differ from the server's, so compare server values only
 * after mapping.
 */
export const PersonalLoanResidentialType = {
  OWNED: 'OWNED',
  MORTGAGED: 'MORTGAGED',
  RENTED: 'RENTED',
  LIVING_WITH_FAMILY_MEMBERS: 'LIVING_WITH_FAMILY_MEMBERS',
  PROVIDED_BY_EMPLOYER: 'PROVIDED_BY_EMPLOYER',
} as const;
export type PersonalLoanResidentialType =
  (typeof PersonalLoanResidentialType)[keyof typeof PersonalLoanResidentialType];

export const PersonalLoanAutopayMethodType = {
  CASA: 'CASA',
  DIRECT_DEBIT: 'DIRECT_DEBIT',
} as const;
/**
 * Derived from the object above, so adding a member there widens this union too.
 */
export type PersonalLoanAutopayMethodType =
  (typeof PersonalLoanAutopayMethodType)[keyof typeof PersonalLoanAutopayMethodType];

export const PersonalLoanAutopayMethodStatus = {
  ACTIVE: 'ACTIVE',
  CANCELLED: 'CANCELLED',
  PENDING: 'PENDING',
  REJECTED: 'REJECTED',
  SUSPENDED: 'SUSPENDED',
} as const;
export type PersonalLoanAutopayMethodStatus =
  (typeof PersonalLoanAutopayMethodStatus)[keyof typeof PersonalLoanAutopayMethodStatus];

export const PersonalLoanOfferOrigin = {
  APPLICATION: 'APPLICATION',
  COUNTER_OFFER: 'COUNTER_OFFER',
} as const;
export type PersonalLoanOfferOrigin = (typeof PersonalLoanOfferOrigin)[keyof typeof PersonalLoanOfferOrigin];

export const PersonalLoanOfferStatus = {
  ACTIVE: 'ACTIVE',
  CLOSED: 'CLOSED',
} as const;
export type PersonalLoanOfferStatus = (typeof PersonalLoanOfferStatus)[keyof typeof PersonalLoanOfferStatus];

export const PersonalLoanOfferClosureReason = {
  ACCEPTED: 'ACCEPTED',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
  REPLACED: 'REPLACED',
} as const;
export type PersonalLoanOfferClosureReason =
  (typeof PersonalLoanOfferClosureReason)[keyof typeof PersonalLoanOfferClosureReason];

/**
 * Lists the loan products, account statuses and application stages as constant objects, each with
 * a type of the same name. One import thus serves both as value and as type.
 */
export const LoanProductType = {
  LoanOnCardCashLoan: 'loc-cash',
  LoanOnCardSplitPurchase: 'loc-sp',
  LoanOnCardSplitStatement: 'loc-splitstmt',
  LoanOnCardBalanceTransfer: 'loc-bt',
  LoanOnCardMerchantInstalment: 'loc-merchantinstalment',
  LoanOnCardDebtReliefPlan: 'loc-debtreliefplan',
  PersonalLoanBalanceConsolidation: 'ploan-balcon',
  PersonalLoanInstalmentLoan: 'ploan-instalment',
  PersonalLoanDebtReliefPlan: 'ploan-debtreliefplan',
} as const;
/**
 * The union of the values, such as 'loc-cash', not of the keys.
 */
export type LoanProductType = (typeof LoanProductType)[keyof typeof LoanProductType];

export const LoanAccountStatus = {
  Active: 'Active',
  Pending: 'Pending',
  Closed: 'Closed',
} as const;
export type LoanAccountStatus = (typeof LoanAccountStatus)[keyof typeof LoanAccountStatus];

/**
 * Spelled differently from LoanProductType, 'LOC_CASH' against 'loc-cash', and the two sets don't
 * match one to one, so a value of one can't be used as the other.
 */
export const BorrowingHubLoanProductType = {
  PLOAN_INSTALMENT_LOAN: 'PLOAN_INSTALMENT_LOAN',
  PLOAN_BALANCE_CONSOLIDATION: 'PLOAN_BALANCE_CONSOLIDATION',
  LOC_CASH: 'LOC_CASH',
  LOC_TOP_UP: 'LOC_TOP_UP',
  LOC_SPLIT_PURCHASE: 'LOC_SPLIT_PURCHASE',
  LOC_SPLIT_STATEMENT: 'LOC_SPLIT_STATEMENT',
  LOC_BALANCE_TRANSFER: 'LOC_BALANCE_TRANSFER',
} as const;
export type BorrowingHubLoanProductType =
  (typeof BorrowingHubLoanProductType)[keyof typeof BorrowingHubLoanProductType];

export const PersonalLoanApplicationProgress = {
  SUBMITTED: 'submitted',
  DOCUMENT_UPLOAD: 'documentUpload',
  REVIEW: 'review',
  APPROVE: 'approve',
} as const;
export type PersonalLoanApplicationProgress =
  (typeof PersonalLoanApplicationProgress)[keyof typeof PersonalLoanApplicationProgress];

/**
 * Follows the order of declaration, so moving an entry above reorders this list.
 */
export const PERSONAL_LOAN_APPLICATION_PROGRESS_STATUSES = Object.values(PersonalLoanApplicationProgress);

/**
 * Names the steps of the loan flows, with one constant object and one type of the same name per
 * flow. The values are plain strings, and flows share some of them, such as CALCULATOR and
 * CONFIRMATION, so a step's value alone doesn't tell which flow it belongs to.
 */
export const CashLocSteps = {
  INTRO: 'INTRO',
  SECURED_DEBT: 'SECURED_DEBT',
  CALCULATOR: 'CALCULATOR',
  EMPLOYMENT_DETAILS: 'EMPLOYMENT_DETAILS',
  LOAN_PURPOSE: 'LOAN_PURPOSE',
  ADD_NAME: 'ADD_NAME',
  LEGAL: 'LEGAL',
  CONFIRMATION: 'CONFIRMATION',
  LOAN_PENDING: 'LOAN_PENDING',
  VERIFY: 'VERIFY',
  DOCUMENT_UPLOAD_INFO: 'DOCUMENT_UPLOAD_INFO',
} as const;
export type CashLocSteps = (typeof CashLocSteps)[keyof typeof CashLocSteps];

/**
 * Spreads the cash loan steps, so a step added there also becomes a valid top-up step.
 */
export const TopUpLocSteps = {
  ...CashLocSteps,
  TOP_UP_SUMMARY: 'TOP_UP_SUMMARY',
} as const;
export type TopUpLocSteps = (typeof TopUpLocSteps)[keyof typeof TopUpLocSteps];

export const SplitPurchaseLocSteps = {
  INTRO: 'INTRO',
  ELIGIBLE_LIST: 'ELIGIBLE_LIST',
  FREE_INSTALMENT_PROMOTION: 'FREE_INSTALMENT_PROMOTION',
  CALCULATOR: 'CALCULATOR',
  ADD_NAME: 'ADD_NAME',
  LEGAL: 'LEGAL',
  CONFIRMATION: 'CONFIRMATION',
  LOAN_PENDING: 'LOAN_PENDING',
  SUCCESS: 'SUCCESS',
  DECLINE: 'DECLINE',
  ERROR: 'ERROR',
  PENDING_TRANSACTION_SETTLED: 'PENDING_TRANSACTION_SETTLED',
} as const;
export type SplitPurchaseLocSteps = (typeof SplitPurchaseLocSteps)[keyof typeof SplitPurchaseLocSteps];

export const EarlyRepaymentSteps = {
  EXPLANATION: 'EXPLANATION',
} as const;
export type EarlyRepaymentSteps = (typeof EarlyRepaymentSteps)[keyof typeof EarlyRepaymentSteps];

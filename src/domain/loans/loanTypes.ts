export const LoanType = {
  CASH: 'CASH',
  TOP_UP: 'TOP_UP',
  SPLIT_PURCHASE: 'SPLIT_PURCHASE',
  SPLIT_STATEMENT: 'SPLIT_STATEMENT',
  BALANCE_TRANSFER: 'BALANCE_TRANSFER',
  PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER: 'PAYMENT_HOLIDAYS_FOR_BALANCE_TRANSFER',
} as const;
export type LoanType = (typeof LoanType)[keyof typeof LoanType];

export const LoanPurposeTypes = {
  PERSONAL_USE: 'PERSONAL_USE',
  HOME_RENOVATION: 'HOME_RENOVATION',
  STUDIES: 'STUDIES',
  TRAVEL_OR_LEISURE: 'TRAVEL_OR_LEISURE',
  OTHER_NEEDS: 'OTHER_NEEDS',
} as const;
export type LoanPurposeTypes = (typeof LoanPurposeTypes)[keyof typeof LoanPurposeTypes];

/** By the bank's promotion ids. */
export const LoanPromotionTypes = { CASH_REBATE: 'CASH_REBATE' } as const;

export const LoanOnCardLegalScreens = {
  KEY_FACT_STATEMENT: 'KEY_FACT_STATEMENT',
  TERMS_AND_CONDITIONS: 'TERMS_AND_CONDITIONS',
} as const;
export type LoanOnCardLegalScreens = (typeof LoanOnCardLegalScreens)[keyof typeof LoanOnCardLegalScreens];

export const LoanIllustrationTooltipTypes = {
  MONTHLY_INSTALMENT: 'MONTHLY_INSTALMENT',
  NEW_LOAN_AMOUNT: 'NEW_LOAN_AMOUNT',
  EARLY_CLOSURE_FEE: 'EARLY_CLOSURE_FEE',
  APR: 'APR',
  FLAT_RATE: 'FLAT_RATE',
  EARLY_REPAYMENT: 'EARLY_REPAYMENT',
} as const;
export type LoanIllustrationTooltipTypes =
  (typeof LoanIllustrationTooltipTypes)[keyof typeof LoanIllustrationTooltipTypes];

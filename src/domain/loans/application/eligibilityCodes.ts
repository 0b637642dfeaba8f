import { EligibilityCheckLoanTypes } from '#/core/graphql/schema.generated';

export const LoanEligibilityRejectionCode = {
  PENDING_CASH_LOAN_UNDER_REVIEW: 'PENDING_CASH_LOAN_UNDER_REVIEW',
  TOO_MANY_LOANS: 'TOO_MANY_LOANS',
} as const;

export const ExceptionConditions = {
  EMPLOYMENT_DETAILS: 'EMPLOYMENT_DETAILS',
  OUTDATED_INCOME: 'OUTDATED_INCOME',
} as const;

/** The variables of `GetCustomerLoanEligibilityCheck` for the cash loan and the top-up. */
export const CASH_AND_TOP_UP = { input: { loanTypes: [EligibilityCheckLoanTypes.Cash], includeCashLoanTopup: true } };

import './texts';
import type { TextKey } from '#/core/texts/defineTexts';

export const CreditClosureErrorCodes = {
  pendingTransactions: 'PENDING_TRANSACTIONS',
  transactionsUnderDispute: 'TRANSACTIONS_UNDER_DISPUTE',
  accountClosingBlocks: 'ACCOUNT_CLOSING_BLOCKS',
  fraudInvestigation: 'FRAUD_INVESTIGATION',
  outstandingBalanceNot0: 'OUTSTANDING_BALANCE_NOT_0',
  nonZeroLoc: 'NON_ZERO_LOC',
  loanAppliedFor: 'LOAN_APPLIED_FOR',
  interestNotCovered: 'INTEREST_NOT_COVERED',
} as const;

const { outstandingBalanceNot0, nonZeroLoc, loanAppliedFor, interestNotCovered, ...pendingIssues } =
  CreditClosureErrorCodes;

export function getErrorMessage(errorCodes: readonly string[], t: (key: TextKey) => string): string {
  if (Object.values(pendingIssues).some((code) => errorCodes.includes(code)))
    return t('lending.credit.close.ERR_pendingIssues');
  if (errorCodes.includes(outstandingBalanceNot0)) return t('lending.credit.close.ERR_outstandingBalance');
  if (errorCodes.includes(nonZeroLoc)) return t('lending.credit.close.ERR_outstandingLocBalance');
  if (errorCodes.includes(loanAppliedFor)) return t('lending.credit.close.ERR_loanAppliedFor');
  return t(
    errorCodes.includes(interestNotCovered)
      ? 'lending.credit.close.ERR_interest'
      : 'errors.ERR_SYS_GENERAL.description',
  );
}

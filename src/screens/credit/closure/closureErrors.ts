import './texts';
import type { TextKey } from '#/core/texts/defineTexts';

export const CreditClosureErrorCodes = {
  pendingTransactions: 'PENDING_TRANSACTIONS',
  transactionsUnderDispute: 'TRANSACTIONS_UNDER_DISPUTE',
  accountClosingBlocks: 'ACCOUNT_CLOSING_BLOCKS',
  fraudInvestigation: 'FRAUD_INVESTIGATION',
  outstandingBalanceNot0: 'OUTSTANDING_BALANCE_NOT_0',
  nonZeroLoc: 'NON_ZERO_LOC',
} as const;

const { outstandingBalanceNot0, nonZeroLoc, ...pendingIssues } = CreditClosureErrorCodes;

export function getErrorMessage(errorCodes: readonly string[], t: (key: TextKey) => string): string {
  if (Object.values(pendingIssues).some((code) => errorCodes.includes(code)))
    return t('lending.credit.close.ERR_pendingIssues');
  if (errorCodes.includes(outstandingBalanceNot0)) return t('lending.credit.close.ERR_outstandingBalance');
  return t(
    errorCodes.includes(nonZeroLoc)
      ? 'lending.credit.close.ERR_outstandingLocBalance'
      : 'errors.ERR_SYS_GENERAL.description',
  );
}

import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';

export const rereadLoans = () =>
  invalidateCacheAndRefetchQueries(['aggregatedCustomerLoans', 'listCustomerLoans', 'loanDetails']);

/** Keeps lists and details true when a loan is decided or closed while no flow is open. */
export const loanChanges: ServerEventHandlers = {
  CashLoanSetupEvent: [rereadLoans],
  CashLoanRejectedEvent: [rereadLoans],
  SplitPurchaseLoanSetupEvent: [rereadLoans],
  SplitPurchaseLoanRejectedEvent: [rereadLoans],
  SplitStatementLoanSetupEvent: [rereadLoans],
  SplitStatementLoanRejectedEvent: [rereadLoans],
  CashLoanEarlyRepaymentClosedEvent: [rereadLoans],
  SplitPurchaseLoanEarlyRepaymentClosedEvent: [rereadLoans],
  MerchantInstalmentEarlyRepaymentClosedEvent: [rereadLoans],
};

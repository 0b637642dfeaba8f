import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';

export const rereadLoans = () =>
  invalidateCacheAndRefetchQueries([
    'aggregatedCustomerLoans',
    'listCustomerLoans',
    'loanDetails',
    // While one application is under way, there is no other.
    'getCustomerLoanEligibilityCheck',
    'findLatestLoanOnboardingApplicationV3',
    // The hub and the home screen tell how far the documents of a loan have come.
    'locApplication',
    'dashboardNotices',
  ]);

/** Keeps lists and details true when a loan moves on while no flow is open. */
export const loanChanges: ServerEventHandlers = {
  CashLoanSetupEvent: [rereadLoans],
  CashLoanRejectedEvent: [rereadLoans],
  SplitPurchaseLoanSetupEvent: [rereadLoans],
  SplitPurchaseLoanRejectedEvent: [rereadLoans],
  SplitStatementLoanSetupEvent: [rereadLoans],
  SplitStatementLoanRejectedEvent: [rereadLoans],
  SplitPurchaseLoanPendingTransactionSettledEvent: [rereadLoans],
  LoanUnderVerificationEvent: [rereadLoans],
  CashLoanEarlyRepaymentClosedEvent: [rereadLoans],
  SplitPurchaseLoanEarlyRepaymentClosedEvent: [rereadLoans],
  MerchantInstalmentEarlyRepaymentClosedEvent: [rereadLoans],
  CashLoanEarlyRepaymentRejectedEvent: [rereadLoans],
  SplitPurchaseLoanEarlyRepaymentRejectedEvent: [rereadLoans],
  MerchantInstalmentEarlyRepaymentRejectedEvent: [rereadLoans],
};

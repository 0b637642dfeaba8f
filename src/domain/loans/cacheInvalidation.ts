/*
 * Groups the names of the personal loan queries that go stale together, for accounts and for
 * applications, and passes them on to be invalidated and refetched.
 */
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';

export function invalidatePersonalLoanAccountsCache(): void {
  invalidateCacheAndRefetchQueries([
    'personalLoanAccounts',
    'personalLoanAccountDetails',
    'personalLoanAccountBalance',
    'personalLoanCustomerBalanceSummary',
    'personalLoanEligibilityCheck',
  ]);
}

export function invalidatePersonalLoanApplicationsCache(): void {
  invalidateCacheAndRefetchQueries([
    'personalLoanApplication',
    'personalLoanApplications',
    'personalLoanApplicationOverview',
    'personalLoanApplicationDetails',
    'personalLoanApplicationProgress',
    'personalLoanEligibilityCheck',
  ]);
}

/**
 * `personalLoanEligibilityCheck` stands in both groups, so it is passed on twice here.
 */
export function invalidateCacheForPersonalLoanQueriesHandler(): void {
  invalidatePersonalLoanAccountsCache();
  invalidatePersonalLoanApplicationsCache();
}

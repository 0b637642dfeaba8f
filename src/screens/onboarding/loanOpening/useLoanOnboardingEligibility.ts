/*
 * Asks on demand whether the customer may apply for a cash loan, top-ups included: the query runs
 * when the returned function is called, not on render, and a failed query throws instead of
 * passing for a refusal.
 */
import { EligibilityCheckLoanTypes } from '#/core/graphql/schema.generated';
import { useGetCustomerLoanEligibilityCheckLazyQuery } from '#/domain/loans/application/application.generated';

const input = { loanTypes: [EligibilityCheckLoanTypes.Cash], includeCashLoanTopup: true };

export function useLoanOnboardingEligibility() {
  const [check, { loading }] = useGetCustomerLoanEligibilityCheckLazyQuery({ notifyOnNetworkStatusChange: true });

  async function getIsEligibleForCashLoan() {
    const { data, error } = await check({ variables: { input } });
    if (error) throw error;
    // A null anywhere along this path counts as not eligible.
    return data?.customer.getCustomerLoanEligibilityCheck?.cashLoanEligibility?.canApply ?? false;
  }

  return { getIsEligibleForCashLoan, isLoading: loading };
}

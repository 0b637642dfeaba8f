import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetCustomerLoanEligibilityCheckQuery } from './application/application.generated';
import { CASH_AND_TOP_UP } from './application/eligibilityCodes';

/** Whether the customer may take a cash loan or a top-up, and if not, why. Without the check the flow itself decides. */
export function useLoanProductsEligibilityCheck({ skip = false } = {}) {
  const hasCheck = useIsCustomerFeatureFlagEnabled('loan_eligibility_check');
  const hasTopUp = useIsCustomerFeatureFlagEnabled('cash_loan_top_up');
  const { data, ...status } = useQueryState(
    useGetCustomerLoanEligibilityCheckQuery({ variables: CASH_AND_TOP_UP, skip: skip || !hasCheck }),
    ({ customer }) => customer.getCustomerLoanEligibilityCheck,
  );
  const cash = data?.cashLoanEligibility;
  const topUp = data?.cashLoanTopupEligibility;

  return {
    cashLoan: { canApply: !hasCheck || Boolean(cash?.canApply), rejectionCodes: cash?.rejectionCodes ?? [] },
    topUp: { canApply: hasTopUp && Boolean(topUp?.canApply), rejectionCodes: topUp?.rejectionCodes ?? [] },
    ...status,
  };
}

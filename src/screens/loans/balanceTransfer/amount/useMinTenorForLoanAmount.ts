/*
 * Finds the shortest tenor over which the given amount can be borrowed, from the bank's largest
 * loan for each tenor. The feature flag decides whether the list is asked for at all.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { applyMinTenor } from '#/domain/loans/application/minTenor';
import { useBalanceTransferMaxLoanAmountForTenorsQuery } from '../balanceTransfer.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    balance_transfer_defined_tenors: true;
  }
}

export function useMinTenorForLoanAmount({ amount, maxTenor }: { amount: number | undefined; maxTenor: number }) {
  const hasDefinedTenors = useIsCustomerFeatureFlagEnabled('balance_transfer_defined_tenors');
  // As fresh as the limits beside it: an older list would close amounts that a higher limit has opened.
  const { data, loading } = useBalanceTransferMaxLoanAmountForTenorsQuery({
    fetchPolicy: 'network-only',
    skip: !hasDefinedTenors,
  });
  // Empty while loading, after a failure or with the flag off, so the rule below then has no
  // limits to apply.
  const loanAmounts = data?.balanceTransferMaxLoanAmountForTenors.loanAmounts ?? [];
  // A minTenor of 0 stands for no lower bound, and the return turns it into undefined.
  const rule = applyMinTenor({ amount, loanAmounts, maxTenor, minTenor: 0, tenor: maxTenor });
  return {
    minTenorForLoanAmount: rule.shortest || undefined,
    loadingMinTenorForLoanAmount: loading,
  };
}

import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { useGetLoanAboveLineByAccountIdQuery } from './boost.generated';
import { takesBoost } from './creditBoostRules';

export function useCreditBoost() {
  const isCreditBoostEnabled = useIsCustomerFeatureFlagEnabled('lending_kiv_credit_boost_v2');
  const credit = useCreditAccount();
  const id = credit.creditAccount?.id;
  const query = useGetLoanAboveLineByAccountIdQuery({
    variables: { id: id ?? '' },
    skip: !id || !isCreditBoostEnabled,
  });
  return {
    isCreditBoostEnabled,
    // The question waits for the account.
    creditBoostLoading: query.loading || (isCreditBoostEnabled && credit.isLoading),
    creditBoostError: query.error,
    creditBoostData: query.data,
    refetchCreditBoost: query.refetch,
    startPollingCreditBoost: query.startPolling,
    stopPollingCreditBoost: query.stopPolling,
    isLoanWithBoostTaken: (totalRepayment: number) =>
      takesBoost(query.data?.getLoanAboveLineByAccountId, totalRepayment),
  };
}

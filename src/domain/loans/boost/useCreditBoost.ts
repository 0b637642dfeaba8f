/*
 * Fetches the boost figures in two steps, first the credit account and then the query by its id,
 * and hands them on with loading, error and polling controls. `isLoanWithBoostTaken` applies
 * `takesBoost` to the figures at hand.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import type { LocProductType } from '#/core/graphql/schema.generated';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { useGetLoanAboveLineByAccountIdQuery } from './boost.generated';
import { takesBoost } from './creditBoostRules';

/** A top-up has more room than a cash loan, since the loans that it replaces take none. */
export function useCreditBoost(productType?: LocProductType) {
  const isCreditBoostEnabled = useIsCustomerFeatureFlagEnabled('lending_kiv_credit_boost_v2');
  const credit = useCreditAccount();
  const id = credit.creditAccount?.id;
  // Skipped until the account has an id, and for a customer without the flag, so the fallback id
  // is not sent.
  const query = useGetLoanAboveLineByAccountIdQuery({
    variables: { id: id ?? '', productType },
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
    // False until the figures have arrived, since `takesBoost` treats undefined as not eligible.
    isLoanWithBoostTaken: (totalRepayment: number) =>
      takesBoost(query.data?.getLoanAboveLineByAccountId, totalRepayment),
  };
}

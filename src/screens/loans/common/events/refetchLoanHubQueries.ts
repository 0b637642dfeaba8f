/*
 * Marks the loan queries as stale and has them fetched again, then raises a flag in the cash loan
 * slice. The customer's feature flags are read from the store at the moment of dispatch, and
 * decide which offer query, if one at all, joins the list.
 */
import { type CustomerFlagTest, isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { CachedField } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { setShouldRefetchData } from '../state/cashLoanSlice';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    loan_offer_v2: true;
    loan_offer_api_v2: true;
    loan_eligibility_check: true;
    lending_kiv_credit_boost_v2: true;
  }
}

/**
 * With loan_offer_v2 off the answer is empty, whatever loan_offer_api_v2 says. With both on it is
 * getSingleLoanOffer, with the first alone getLoanOffers.
 */
export function offerFieldsOf(isOn: CustomerFlagTest): CachedField[] {
  if (!isOn('loan_offer_v2')) return [];
  return [isOn('loan_offer_api_v2') ? 'getSingleLoanOffer' : 'getLoanOffers'];
}

/** After the outcome of an application or an early repayment. It does not wait for the answers. */
export const refetchLoanHubQueries = (): AppThunk<void> => (dispatch, getState) => {
  const isOn = isCustomerFeatureFlagEnabled(getState().app.customerFeatureFlags);
  invalidateCacheAndRefetchQueries([
    'listCustomerLoans',
    'getLoanAboveLineByAccountId',
    'cashLoanAmount',
    'checkSplitStatementEligibility',
    'locWhitelistedCustomer',
    'creditAccountMetadata',
    ...offerFieldsOf(isOn),
    'aggregatedCustomerLoans',
    'topupStaticRange',
    'dashboardNotices',
    'getCustomerLoanEligibilityCheck',
  ]);
  // Raised in the same pass that starts the requests, so it does not mean that fresh data has
  // arrived.
  dispatch(setShouldRefetchData(true));
};

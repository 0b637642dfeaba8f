import { type CustomerFlagTest, isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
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

export function offerFieldsOf(isOn: CustomerFlagTest): string[] {
  if (!isOn('loan_offer_v2')) return [];
  return [isOn('loan_offer_api_v2') ? 'getSingleLoanOffer' : 'getLoanOffers'];
}

/** After the outcome of an application or an early repayment. It does not wait for the answers. */
export const refetchLoanHubQueries = (): AppThunk<void> => (dispatch, getState) => {
  const { app, auth } = getState();
  const isOn = isCustomerFeatureFlagEnabled(app.customerFeatureFlags);
  invalidateCacheAndRefetchQueries([
    'listCustomerLoans',
    ...(isOn('lending_kiv_credit_boost_v2') ? ['getLoanAboveLineByAccountId'] : []),
    'cashLoanAmount',
    'checkSplitStatementEligibility',
    'locWhitelistedCustomer',
    'creditAccountMetadata',
    ...offerFieldsOf(isOn),
    'aggregatedCustomerLoans',
    'topupStaticRange',
    'dashboardNotices',
  ]);
  if (auth.customerId) {
    const fields = isOn('loan_eligibility_check') ? ['getCustomerLoanEligibilityCheck'] : [];
    invalidateCacheAndRefetchQueries(fields, `Customer:${auth.customerId}`);
  }
  dispatch(setShouldRefetchData(true));
};

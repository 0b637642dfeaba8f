/*
 * Fetches the loan configuration for a loan type and the price for a given amount and tenor. Both
 * hooks translate the app's loan type to the server's before querying.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import type { PersonalLoanType } from '../personalLoanEnums';
import { mapPersonalLoanTypeToGQL } from '../personalLoanTypeMappers';
import { usePersonalLoanConfigurationQuery, usePersonalLoanPricingQuery } from './calculator.generated';

export function usePersonalLoanConfigurationRepository({ loanType }: { loanType: PersonalLoanType }) {
  const query = usePersonalLoanConfigurationQuery({ variables: { loanType: mapPersonalLoanTypeToGQL(loanType) } });
  return useQueryState(query, (data) => data.personalLoanConfiguration);
}

export type PricingRequest = { amount?: number; tenor?: number; loanType: PersonalLoanType; skip?: boolean };

/** Only ever the price of this amount and tenor, and none while it is skipped. */
export function usePersonalLoanPricingRepository({ amount = 0, tenor = 0, loanType, skip = false }: PricingRequest) {
  // Missing figures are sent as 0 and do not hold the request back, so the caller must set skip
  // until both are known.
  const input = { principal: amount, tenor, loanType: mapPersonalLoanTypeToGQL(loanType) };
  const query = usePersonalLoanPricingQuery({ variables: { input }, skip });
  // Checking skip here hides an answer that may remain from an earlier request.
  return useQueryState(query, (data) => (skip ? undefined : data.personalLoanPricing));
}

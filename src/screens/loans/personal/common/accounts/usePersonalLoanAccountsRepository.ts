/*
 * Queries the customer's loan accounts, narrowed by the given statuses and by a type list that
 * depends on a feature flag. The answer is passed on unmapped, so its values are still the
 * server's enums.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { type PersonalLoanStatus, PersonalLoanType } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { usePersonalLoanAccountsQuery } from './accounts.generated';

/**
 * Merges two flag names into the shared interface for the type checker; nothing is registered at
 * run time.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    lending_personal_loan: true;
    lending_show_drp_personal_loan: true;
  }
}

export function usePersonalLoanAccountsRepository({ status, skip }: { status?: PersonalLoanStatus[]; skip?: boolean }) {
  const showsDebtRelief = useIsCustomerFeatureFlagEnabled('lending_show_drp_personal_loan');
  // With the flag off, debt relief plans are not asked for, rather than filtered out afterwards.
  const type = [
    PersonalLoanType.InstalmentLoan,
    PersonalLoanType.BalanceConsolidation,
    ...(showsDebtRelief ? [PersonalLoanType.DebtReliefPlan] : []),
  ];
  const query = usePersonalLoanAccountsQuery({ variables: { input: { status, type } }, skip });
  const { data: personalLoanAccountsData, ...state } = useQueryState(query, (data) => data);
  return { personalLoanAccountsData, ...state };
}

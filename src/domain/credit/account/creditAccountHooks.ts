/*
 * Offers screens small views of the credit queries and of two feature flags, so that they needn't
 * know the shape of the answers. Most hooks pass the state of the query on beside the value, and a
 * caller needs it to tell a missing value from one that is still loading.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { AccountApplicationStatus, AccountStatus } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import {
  useCreditAccountOnCustomerQuery,
  useCreditAccountScreenQuery,
  useGetCreditAccountMetadataQuery,
} from '../credit.generated';
import type { CreditAccountOverviewFragment } from '../repayment/repayment.generated';

/**
 * Makes the two names known to the type checker; it doesn't turn the flags on.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    cash_loan_top_up: true;
    cash_loan_top_up_dashboard_entry: true;
  }
}

export type CreditAccountOverview = CreditAccountOverviewFragment;

/** `isVisible` is true until the answer is there: look at `loading` and `error` first. */
export function useIsApplyForCreditVisible() {
  const { data, loading, error } = useGetCreditAccountMetadataQuery();
  const { lastApplicationStatus: status, isOnReapplyWaitlist } = data?.creditAccountMetadata ?? {};
  // A customer may apply with no application so far or after a rejection, unless on the waitlist:
  // Rejected with `isOnReapplyWaitlist` true gives false.
  return {
    loading,
    error,
    isVisible: (!status || status === AccountApplicationStatus.Rejected) && !isOnReapplyWaitlist,
  };
}

/**
 * Until the features are there both values are undefined, not false.
 */
export function useCreditFeatures() {
  const { data: features, ...status } = useQueryState(
    useGetCreditAccountMetadataQuery(),
    ({ creditAccountMetadata }) => creditAccountMetadata.features,
  );
  return {
    ...status,
    balanceTransfer: features?.balanceTransferEnabled,
    balanceTransferInBillPayment: features?.balanceTransferInBillPaymentEnabled,
  };
}

export function useCreditAccountBaseData() {
  const { data, ...status } = useQueryState(useCreditAccountScreenQuery(), (answer) => answer);
  return { creditAccount: data?.creditAccount, ...status };
}

/**
 * Also false while the account is loading or failed to load, as the state of the query isn't
 * passed on.
 */
export function useIsCreditAccountPendingClosure() {
  const { creditAccount } = useCreditAccountBaseData();
  return { accountStatusPendingClosure: creditAccount?.status === AccountStatus.AccountStatusPendingClosure };
}

export function useCreditAccountOnCustomer() {
  const { data, ...status } = useQueryState(
    useCreditAccountOnCustomerQuery(),
    ({ customer }) => customer.creditAccount,
  );
  return { creditAccount: data, ...status };
}

/**
 * Both flags must be on. They are read into constants first because joining the calls with &&
 * would skip the second hook whenever the first flag is off, and React needs the same hooks on
 * every render.
 */
export function useTopupDashboardEnable() {
  const hasTopUp = useIsCustomerFeatureFlagEnabled('cash_loan_top_up');
  const hasEntry = useIsCustomerFeatureFlagEnabled('cash_loan_top_up_dashboard_entry');
  return { isTopupDashboardEnabled: hasTopUp && hasEntry };
}

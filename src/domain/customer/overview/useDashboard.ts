import { type DashboardCustomerFragment, useDashboardQuery } from './dashboard.generated';

export type DashboardCustomer = DashboardCustomerFragment;

/** A refresh that fails leaves `customer` as it was and sets `hasError` beside it. */
export function useDashboard() {
  const { data, previousData, loading, error, refetch } = useDashboardQuery({ context: { showsFailedPull: true } });
  const latest = data ?? previousData;

  return {
    customer: latest?.customer,
    isLoading: loading && !latest,
    hasError: Boolean(error),
    refetch,
  };
}

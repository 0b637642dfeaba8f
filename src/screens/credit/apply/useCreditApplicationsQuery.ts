import {
  type CreditAccountApplicationsQuery,
  useCreditAccountApplicationsLazyQuery,
} from '#/domain/credit/credit.generated';

export type CreditApplication = CreditAccountApplicationsQuery['customer']['creditAccountApplications'][number];

export function useCreditApplicationsQuery() {
  const [read, { data, loading, called, refetch, startPolling, stopPolling, error }] =
    useCreditAccountApplicationsLazyQuery({ fetchPolicy: 'network-only' });

  return {
    // A failure shows in `error`.
    fetchCreditApplications: () => read().catch(() => undefined),
    creditApplications: data,
    isLoading: loading,
    called,
    refetchCreditApplication: refetch,
    startPolling,
    stopPolling,
    error,
  };
}

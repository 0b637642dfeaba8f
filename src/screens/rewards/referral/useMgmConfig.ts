import { useIsLoadingDashboardData } from '#/screens/dashboard/home/useIsLoadingDashboardData';
import { useGetMgmConfigQuery } from './referral.generated';

/** Whether the referral programme is running. */
export function useMgmConfig() {
  const isDashboardLoading = useIsLoadingDashboardData();
  const { data, error, loading, refetch } = useGetMgmConfigQuery({ skip: isDashboardLoading });

  return {
    isMgmOn: data?.mgmCurrentCampaign?.isMgmOn ?? false,
    hasError: Boolean(error),
    isLoading: isDashboardLoading || loading,
    refetchQueries: [refetch],
  };
}

/*
 * Reads whether the current referral campaign is on, once the dashboard data has loaded.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useIsLoadingDashboardData } from '#/domain/customer/overview/useIsLoadingDashboardData';
import { useGetMgmConfigQuery } from '#/domain/rewards/referral/referral.generated';

/** Whether the referral programme is running. */
export function useMgmConfig() {
  const isDashboardLoading = useIsLoadingDashboardData();
  const { data: campaign, ...status } = useQueryState(
    useGetMgmConfigQuery({ skip: isDashboardLoading }),
    ({ mgmCurrentCampaign }) => mgmCurrentCampaign,
  );

  // A skipped query doesn't report loading, so the dashboard's flag is added; otherwise the
  // default false of isMgmOn would pass for an answer.
  return {
    isMgmOn: campaign?.isMgmOn ?? false,
    hasError: status.hasError,
    isLoading: isDashboardLoading || status.isLoading,
    refetchQueries: [status.refetch],
  };
}

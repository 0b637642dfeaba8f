import { useGetMgmConfigQuery } from './referral.generated';

/** Whether the referral programme is running. */
export function useMgmConfig() {
  const { data, error, loading, refetch } = useGetMgmConfigQuery();

  return {
    isMgmOn: data?.mgmCurrentCampaign?.isMgmOn ?? false,
    hasError: Boolean(error),
    isLoading: loading,
    refetchQueries: [refetch],
  };
}

import { useBriefWait } from '#/components/hooks/useBriefWait';
import { useServiceBannerQuery } from '../common/notices/useServiceBannerQuery';
import { usePolicyListUseCase } from './plans/usePolicyListUseCase';
import { useInsuranceProductCardMappingV2 } from './products/useInsuranceProductCardMappingV2';

export function useInsuranceHubScreenV2Presenter() {
  const { policies, policiesResponseIsLoading, policiesHaveError, refetchPolicies } = usePolicyListUseCase();
  const notice = useServiceBannerQuery('insurance');
  return {
    policies,
    status: { isLoading: policiesResponseIsLoading, hasError: policiesHaveError, refetch: refetchPolicies },
    notice: notice.data,
    isWaitingForNotice: useBriefWait(notice.loading),
    offers: useInsuranceProductCardMappingV2(),
  };
}

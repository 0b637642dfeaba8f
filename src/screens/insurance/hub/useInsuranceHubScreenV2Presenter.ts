import { useServiceBannerQuery } from '../common/notices/useServiceBannerQuery';
import { usePolicyListUseCase } from './plans/usePolicyListUseCase';
import { useInsuranceProductCardMappingV2 } from './products/useInsuranceProductCardMappingV2';

export function useInsuranceHubScreenV2Presenter() {
  const { policies, policiesResponseIsLoading, policiesHaveError, refetchPolicies } = usePolicyListUseCase();
  return {
    policies,
    status: { isLoading: policiesResponseIsLoading, hasError: policiesHaveError, refetch: refetchPolicies },
    notice: useServiceBannerQuery('insurance').data,
    offers: useInsuranceProductCardMappingV2(),
  };
}

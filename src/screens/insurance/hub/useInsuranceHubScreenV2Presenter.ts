/*
 * Gathers what the insurance hub shows into one object: the policies with their loading and error
 * state, a service notice, and the product offers. The policies and the notice are refetched
 * separately.
 */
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
    refetchNotice: notice.refetch,
    offers: useInsuranceProductCardMappingV2(),
  };
}

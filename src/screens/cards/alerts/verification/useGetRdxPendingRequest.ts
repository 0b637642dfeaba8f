import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTypedSelector } from '#/core/state/hooks';
import { useRdxPendingValidationRequestsQuery } from '../alerts.generated';
import type { RdxRequestFactsFragment } from './verification.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    enable_card_rdx_verification_v2: true;
  }
}

const facadeRdxInfo = (item: RdxRequestFactsFragment) => ({
  ...item,
  merchantCategoryCode: item.merchantCategoryCode ?? '',
  transactionAmount: Number.parseFloat(item.parsedTransactionAmount),
});

export function useGetRdxPendingRequest() {
  const isEnabled = useIsCustomerFeatureFlagEnabled('enable_card_rdx_verification_v2');
  const opened = useTypedSelector((state) => state.cards.rdxTransactions);
  const { data, loading } = useRdxPendingValidationRequestsQuery({
    fetchPolicy: 'cache-and-network',
    skip: !isEnabled,
  });
  const first = data?.rdxPendingValidationRequests[0];
  return {
    firstRdxPendingRequest: first && facadeRdxInfo(first),
    shouldShowOverlay: first !== undefined && !opened.includes(first.stepUpRequestId),
    loading,
  };
}

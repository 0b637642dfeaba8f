import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import {
  useGetFundsPullSavedBankListV2Query,
  useGetFundsPullSavedBankListV3Query,
} from '#/domain/payments/pulls/pullFunds.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    funds_pull_v2: true;
  }
}

const OPTIONS = {
  notifyOnNetworkStatusChange: true,
  fetchPolicy: 'network-only',
  nextFetchPolicy: 'cache-first',
} as const;

export function useGetFundsPullSavedBank() {
  const isV3 = useIsCustomerFeatureFlagEnabled('funds_pull_v2');
  const v2 = useGetFundsPullSavedBankListV2Query({ ...OPTIONS, skip: isV3 });
  const v3 = useGetFundsPullSavedBankListV3Query({ ...OPTIONS, skip: !isV3 });

  return isV3 ? { ...v3, data: v3.data?.fundsPullSavedBankListV3 } : { ...v2, data: v2.data?.fundsPullSavedBankListV2 };
}

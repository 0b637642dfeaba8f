import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    kiv_plus_total_asset: true;
  }
}

/** Whether a headline counts the investments too. */
export const useIsTotalAssetEnabled = () => useIsCustomerFeatureFlagEnabled('kiv_plus_total_asset');

import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useIsInMaintenance } from '#/core/flags/useIsInMaintenance';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    fx_hub_revamp: true;
    fx_maintenance: true;
    fx_pricing_v2: true;
  }
}

export const useIsFxHubRevampEnabled = () => useIsCustomerFeatureFlagEnabled('fx_hub_revamp');
export const useIsFxMaintenanceEnabled = () => useIsInMaintenance('fx_maintenance');
export const useIsFxPricingV2Enabled = () => useIsCustomerFeatureFlagEnabled('fx_pricing_v2');

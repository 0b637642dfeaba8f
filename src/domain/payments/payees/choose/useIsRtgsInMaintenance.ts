import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    rtgs_maintenance: true;
  }
}

export const useIsRtgsInMaintenance = () => useIsCustomerFeatureFlagEnabled('rtgs_maintenance');

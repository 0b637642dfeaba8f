/*
 * Names two customer feature flags and gives each a hook.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';

/**
 * Merged into the shared interface, which makes the names known there.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    fx_hub_revamp: true;
    fx_maintenance: true;
  }
}

export const useIsFxHubRevampEnabled = () => useIsCustomerFeatureFlagEnabled('fx_hub_revamp');
export const useIsFxMaintenanceEnabled = () => useIsCustomerFeatureFlagEnabled('fx_maintenance');

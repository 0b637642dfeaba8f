/*
 * Reads the td_auto_renew customer flag, whose name is declared here for type checking.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    td_auto_renew: true;
  }
}

export const useTDAutoRenewEnabled = () => useIsCustomerFeatureFlagEnabled('td_auto_renew');

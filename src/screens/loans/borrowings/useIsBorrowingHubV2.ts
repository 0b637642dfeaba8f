/*
 * Reads the lending_borrow_hub_v2 customer flag and adds its name to the typed flag names.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    lending_borrow_hub_v2: true;
  }
}

export const useIsBorrowingHubV2 = () => useIsCustomerFeatureFlagEnabled('lending_borrow_hub_v2');

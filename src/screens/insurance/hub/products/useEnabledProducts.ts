/*
 * Reads the customer flags that decide whether home and life insurance are offered.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';

/**
 * Adds both names to the flags the compiler accepts.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    insurance_home: true;
    insurance_life: true;
  }
}

export const useEnabledProducts = () => ({
  isHomeInsuranceEnabled: useIsCustomerFeatureFlagEnabled('insurance_home'),
  isLifeInsuranceEnabled: useIsCustomerFeatureFlagEnabled('insurance_life'),
});

/*
 * Chooses between the two hub screens by a customer flag. When the flag changes, the other screen
 * mounts anew and local state is lost.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InsuranceHubScreen } from './InsuranceHubScreen';
import { InsuranceHubScreenV2 } from './InsuranceHubScreenV2';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    insurance_insurehub_v2: true;
  }
}

export function InsureHubScreenProxy() {
  return useIsCustomerFeatureFlagEnabled('insurance_insurehub_v2') ? <InsuranceHubScreenV2 /> : <InsuranceHubScreen />;
}

/*
 * Chooses between the two versions of the accident product page by a customer feature flag, so
 * callers need to know only one component.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InsuranceProductDetailsScreen } from './pageV1/InsuranceProductDetailsScreen';
import { AccidentInsuranceProductDetailsScreenV2 } from './pageV2/AccidentInsuranceProductDetailsScreenV2';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    insurance_accident_product_details_page_v2: true;
  }
}

/**
 * The versions are separate components, so a flag that changes while the page is open discards the
 * state of the one shown.
 */
export function InsuranceProductDetailsScreenProxy() {
  const isV2 = useIsCustomerFeatureFlagEnabled('insurance_accident_product_details_page_v2');
  return isV2 ? <AccidentInsuranceProductDetailsScreenV2 /> : <InsuranceProductDetailsScreen />;
}

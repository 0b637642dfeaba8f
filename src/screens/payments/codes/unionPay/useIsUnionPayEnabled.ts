/*
 * Tells whether the customer flag for UnionPay codes is on, and declares its name.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    unionpay_qr_payment: true;
  }
}

export const useIsUnionPayEnabled = () => useIsCustomerFeatureFlagEnabled('unionpay_qr_payment');

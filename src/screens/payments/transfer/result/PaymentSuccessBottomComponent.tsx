/*
 * Shows the cross-selling banner for a finished transfer, if the customer's feature flag is on.
 */
import { View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { CrossSalesBanner } from '#/screens/discover/banners/CrossSalesBanner';

/**
 * Merges the flag into the known customer flags, so that its name type-checks below.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    insurance_x_sell_deposits: true;
  }
}

export function PaymentSuccessBottomComponent() {
  const showsBanner = useIsCustomerFeatureFlagEnabled('insurance_x_sell_deposits');
  // With the flag off, not even the wrapping view is rendered.
  if (!showsBanner) return null;

  return (
    <View testID="CrossSalesBanner">
      <CrossSalesBanner location={CrossSellBannerLocation.Transfer_Done} />
    </View>
  );
}

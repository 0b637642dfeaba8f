import { StyleSheet, View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { Spacings } from '#/designKit/theme/Spacings';
import { CrossSalesBanner } from '../banners/CrossSalesBanner';
import { ReceiveMobileUpdateCallout } from './ReceiveMobileUpdateCallout';
import { useReceiveMobileUpdates } from './useReceiveMobileUpdates';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    insurance_x_sell_deposits: true;
  }
}

export function PaymentSuccessBottomComponent() {
  const showsBanner = useIsCustomerFeatureFlagEnabled('insurance_x_sell_deposits');
  const updates = useReceiveMobileUpdates();

  if (updates.isCalloutVisible) {
    return (
      <View testID="ReceiveMobileUpdateCallout" style={styles.callout}>
        <ReceiveMobileUpdateCallout
          isEnabled={updates.isCalloutEnabled}
          isLoading={updates.isLoadingApi}
          onPressCtaButton={updates.onPressMarketingCta}
        />
        {updates.errorAlert}
      </View>
    );
  }
  if (!showsBanner || updates.isUndecided) return null;

  return (
    <View testID="CrossSalesBanner">
      <CrossSalesBanner location={CrossSellBannerLocation.Transfer_Done} />
    </View>
  );
}

const styles = StyleSheet.create({ callout: { marginTop: Spacings.M } });

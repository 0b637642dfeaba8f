/*
 * Renders the price alert flow as one feature stack, which opens on the currency page.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';

export function ForeignExchangePriceAlertStack() {
  return (
    <FeatureStack
      name={Routes.ForeignExchangePriceAlertStack}
      initialRouteName={Routes.ForeignExchangePriceAlertCurrency}
    />
  );
}

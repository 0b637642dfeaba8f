/*
 * Turns four customer feature flags into the list of product types for which a plan can be
 * started. Managed portfolios are not among them, though existing ones still have a section title
 * and an icon.
 */
import { isDefined } from '#/components/strings/isDefined';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentRuleProductType as ProductType } from '#/core/graphql/schema.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_sip_us_stock: true;
    invest_one_click_basket: true;
    invest_crypto: true;
    invest_single_fund_trading: true;
  }
}

/** What the customer could have a plan for, as far as the bank offers it to them. */
export function useAvailablePlanTypes(): ProductType[] {
  const hasStocks = useIsCustomerFeatureFlagEnabled('invest_sip_us_stock');
  const hasBaskets = useIsCustomerFeatureFlagEnabled('invest_one_click_basket');
  const hasVirtualAssets = useIsCustomerFeatureFlagEnabled('invest_crypto');
  const hasFunds = useIsCustomerFeatureFlagEnabled('invest_single_fund_trading');

  // The order is fixed here, whatever the flags: with only baskets and funds enabled the result is
  // Basket, then FundExclusive. With none it is empty.
  return [
    hasStocks ? ProductType.SecuritiesUs : undefined,
    hasBaskets ? ProductType.Basket : undefined,
    hasVirtualAssets ? ProductType.DigitalAsset : undefined,
    hasFunds ? ProductType.FundExclusive : undefined,
  ].filter(isDefined);
}

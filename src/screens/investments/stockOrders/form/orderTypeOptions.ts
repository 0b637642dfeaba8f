/*
 * Builds the two tabs, market and limit, from which the order type is chosen, with labels in the
 * customer's language and a shorter wording behind a feature flag.
 */
import './texts';
import { commonTabOptionConfig } from '#/components/toggle/TapToggle';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { InvestmentOrderType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';

/**
 * Adds the flag's name to the shared interface by declaration merging, so the name is known to the
 * type checker.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    /** US stocks can be bought by monthly plans. */
    invest_sip_us_stock: true;
  }
}

/** Both types always show; one that the stock does not offer is disabled. */
export function useOrderTypeOptions(availableOrderTypes: readonly InvestmentOrderType[]) {
  const t = useTranslation();
  const hasShortLabels = useIsCustomerFeatureFlagEnabled('invest_sip_us_stock');
  const labels = {
    [InvestmentOrderType.Market]: t(
      hasShortLabels ? 'investments.orderType.market' : 'investments.orderType.marketOrder',
    ),
    [InvestmentOrderType.Limit]: t(hasShortLabels ? 'investments.orderType.limit' : 'investments.orderType.limitOrder'),
  };
  // The order matters beyond the display: `useEnteredOrder` starts with the first option that is
  // not disabled, so a market order is the default wherever it is offered.
  return [InvestmentOrderType.Market, InvestmentOrderType.Limit].map((type) => ({
    ...commonTabOptionConfig,
    type,
    key: type,
    label: labels[type],
    isDisabled: !availableOrderTypes.includes(type),
  }));
}

export type OrderTypeOptions = ReturnType<typeof useOrderTypeOptions>;

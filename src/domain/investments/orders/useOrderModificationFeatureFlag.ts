import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useInvestmentFeatureFlagsQuery } from './investmentFeatureFlags.generated';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    /** Open stock orders can be changed. */
    invest_modify_order: true;
  }
}

/** Whether open orders can be changed: for this customer, and at the bank at present. */
export function useOrderModificationFeatureFlag(): boolean {
  const isOnForCustomer = useIsCustomerFeatureFlagEnabled('invest_modify_order');
  const { data } = useInvestmentFeatureFlagsQuery();
  return isOnForCustomer && (data?.investmentFeatureFlags.orderModificationEnabled ?? false);
}

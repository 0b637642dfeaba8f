/*
 * Holds the rules about lists of products and their eligibility: how a product looks, which ones
 * the app supports for this customer, and which have moved to a given state. The filter is a hook
 * because it depends on feature flags, and it returns a plain function that can be applied to any
 * list. The comparison is a pure function and does not apply that filter itself.
 */
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { type InvestmentProductEligibilityState, InvestmentProductType } from '#/core/graphql/schema.generated';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getSupportedInvestmentProductTypes } from '../../common/eligibility/useInvestmentProductEligibilityList';

export type ProductEligibility = { product: InvestmentProductType; state: InvestmentProductEligibilityState };

const { Fund, Stock, Crypto } = Gradients.Investments;
const funds = { iconName: 'investmentFunds', gradient: Fund.Stroke } as const;
const stocks = { iconName: 'Stocks', gradient: Stock.Stroke } as const;

/**
 * Partial, so a reader must expect undefined for a product that has no look.
 */
export const assetTypeMap: Partial<
  Record<InvestmentProductType, { iconName: KivIconName; gradient: typeof Fund.Stroke }>
> = {
  [InvestmentProductType.Yef]: funds,
  [InvestmentProductType.SingleFunds]: funds,
  [InvestmentProductType.StockTrading]: stocks,
  [InvestmentProductType.Derivatives]: stocks,
  [InvestmentProductType.Crypto]: stocks,
  [InvestmentProductType.CryptoEtf]: stocks,
  [InvestmentProductType.DigitalAsset]: { iconName: 'investCrypto', gradient: Crypto.Fill },
};

/** Leaves out what the app does not offer this customer, whatever the bank lists. */
export function useSupportedProductEligibilityFilter() {
  const isCryptoEnabled = useIsCustomerFeatureFlagEnabled('invest_crypto');
  const isSingleFundTradingEnabled = useIsCustomerFeatureFlagEnabled('invest_single_fund_trading');
  const supported = getSupportedInvestmentProductTypes({ isCryptoEnabled, isSingleFundTradingEnabled });
  // A list that is null or undefined becomes an empty one, so the caller can't tell it from a list
  // with nothing supported.
  return (list: readonly ProductEligibility[] | null | undefined): ProductEligibility[] =>
    list?.filter(({ product }) => supported.includes(product)) ?? [];
}

/** A product that is new to the list has not changed. */
export function getProductStatesChangedTo(
  current: readonly ProductEligibility[] | null | undefined,
  previous: readonly ProductEligibility[] | null | undefined,
  state: InvestmentProductEligibilityState,
): ProductEligibility[] | undefined {
  // If Yef was Eligible and is now Ineligible, asking for Ineligible returns it and asking for
  // Eligible does not. Without a previous list nothing counts as changed and the result is empty;
  // without a current list it is undefined.
  return current?.filter((entry) => {
    const before = previous?.find(({ product }) => product === entry.product);
    return (
      entry.product !== InvestmentProductType.Unknown &&
      before !== undefined &&
      entry.state === state &&
      entry.state !== before.state
    );
  });
}

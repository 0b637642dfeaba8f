import { InvestmentProductType } from '#/core/graphql/schema.generated';
import type { ProductEligibility } from '../eligibility/productEligibility';

/** Whether each product is ticked. */
export type AssetsSelected = { readonly [Product in InvestmentProductType]?: boolean };

/** Minutes. */
const TIMES: Partial<Record<string, number>> = {
  [InvestmentProductType.StockTrading]: 1,
  [InvestmentProductType.Crypto]: 2,
  [InvestmentProductType.CryptoEtf]: 2,
  [InvestmentProductType.Derivatives]: 2,
  [InvestmentProductType.SingleFunds]: 2,
  [InvestmentProductType.DigitalAsset]: 5,
};

/** Of every product that the record names, so hand over only what is ticked. */
export const getApproximateTime = (selection: AssetsSelected): number =>
  Object.keys(selection).reduce((total, product) => total + (TIMES[product] ?? 0), 0);

/** Many crypto ETFs hold futures, so whoever wants the one probably needs the other. */
export function preselectAdjacentProducts(selection: AssetsSelected, eligibilityList: readonly ProductEligibility[]) {
  const filteredAssets: AssetsSelected = Object.fromEntries(Object.entries(selection).filter(([, isSet]) => isSet));
  const isProposed =
    filteredAssets.CRYPTO_ETF === true &&
    !filteredAssets.DERIVATIVES &&
    eligibilityList.some(({ product }) => product === InvestmentProductType.Derivatives);
  const adjacentAssets: AssetsSelected = isProposed ? { [InvestmentProductType.Derivatives]: true } : {};
  return { filteredAssets, adjacentAssets };
}

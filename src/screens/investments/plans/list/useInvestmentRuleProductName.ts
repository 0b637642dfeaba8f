/*
 * Finds the name under which a plan's product is shown. A name from the caller wins; otherwise the
 * product type decides how the product code is turned into one, and a kind without a rule gets the
 * general unknown text.
 */
import '#/domain/investments/texts';
import { InvestmentRuleProductType as ProductType } from '#/core/graphql/schema.generated';
import { Journey } from '#/core/log/Logger';
import { useTranslation } from '#/core/texts/useTranslation';
import { useFundInfoTranslation } from '#/domain/funds/useFundInfoTranslation';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { injectSlashToTicker, stripSuffix } from '#/domain/investments/virtualAssets/symbols';
import { useBaseAsset } from '#/domain/investments/virtualAssets/useDigitalAssets';

export type GetProductNameFunction = (productType: ProductType, productCode: string) => string | undefined;

export function useInvestmentRuleProductName(
  productType: ProductType,
  productCode: string,
  getProductName?: GetProductNameFunction,
): string {
  const t = useTranslation();
  const baseAssetOf = useBaseAsset();
  // Hooks can't be called conditionally, so this one runs for each kind and is told to skip all
  // but funds, whose product code is passed as the ISIN.
  const { translateFundName } = useFundInfoTranslation({
    fundDetails: { isin: productCode },
    journey: Journey.RECURRING_INVESTMENT_RULE,
    skip: productType !== ProductType.FundExclusive,
  });

  const givenName = getProductName?.(productType, productCode);
  // An empty name counts as none and falls through, like undefined.
  if (givenName) return givenName;

  switch (productType) {
    case ProductType.Basket:
      // Without a given name, a basket shows its bare code.
      return productCode;
    case ProductType.FundExclusive:
      return translateFundName() || t('investments.unknown');
    case ProductType.SecuritiesUs:
      return formatStockTitle(productCode);
    case ProductType.DigitalAsset:
      return injectSlashToTicker(stripSuffix(productCode), baseAssetOf(productCode));
    default:
      return t('investments.unknown');
  }
}

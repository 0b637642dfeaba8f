/*
 * Gives each kind of product its icon. The Record type makes the compiler ask for an entry when
 * the enum grows; values unknown to the enum need a fallback where the icon is read.
 */
import { InvestmentRuleProductType as ProductType } from '#/core/graphql/schema.generated';
import { Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export const RULE_ICONS: Record<ProductType, KivIconName> = {
  [ProductType.SecuritiesUs]: 'Stocks',
  [ProductType.Basket]: 'grid',
  [ProductType.DigitalAsset]: 'investCrypto',
  [ProductType.FundExclusive]: 'investmentFunds',
  [ProductType.ModelPortfolio]: 'CorePortfolio',
};

export const RULE_GRADIENT = Gradients.Main.BrandDebit;

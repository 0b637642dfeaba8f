import { InvestmentRuleProductType as ProductType } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';

const FIELDS: Record<ProductType, string> = {
  [ProductType.Basket]: 'INVESTMENT_BASKET_ORDER_RULE_ID',
  [ProductType.FundExclusive]: 'MUTUAL_FUND_RECURRING_RULE_ID',
  [ProductType.ModelPortfolio]: 'MUTUAL_FUND_RECURRING_RULE_ID',
  [ProductType.DigitalAsset]: 'INVESTMENT_STOCK_TRADING_RECURRING_RULE_ID',
  [ProductType.SecuritiesUs]: 'INVESTMENT_STOCK_TRADING_RECURRING_RULE_ID',
};

/** What a plan has bought, in the list of activities. */
export function getInvestmentRuleActivityFilter(productType: ProductType | undefined, ruleId: string) {
  if (!productType) return undefined;
  const field: string | undefined = FIELDS[productType];
  if (field) return { customFieldsMatchAny: { [field]: ruleId } };

  Logger.warn(
    'Unsupported recurring rule product type activity filter',
    { productType },
    { squad: Squad.INVESTMENTS, journey: Journey.RECURRING_INVESTMENT_RULE },
  );
  return undefined;
}

import { InvestmentRuleStatus } from '#/core/graphql/schema.generated';
import type { BasketTemplateIdentifier } from '../../baskets/common/BasketTemplateIdentifier';
import {
  InvestmentBasketByRuleDocument,
  InvestmentBasketNamesDocument,
  InvestmentBasketOrdersDocument,
} from '../../baskets/common/baskets.generated';

export const getInvestmentBasketByRuleQueryVariables = (investmentRuleId: string) => ({ input: { investmentRuleId } });

export const getActiveInvestmentBasketOrdersQueryVariables = ({ source, name }: BasketTemplateIdentifier) => ({
  input: { templateSource: source, templateName: name, investmentRuleStatus: InvestmentRuleStatus.Active },
});

type Changed = {
  templateIdentifier: BasketTemplateIdentifier;
  investmentRuleId?: string;
  shouldRefetchBasketNames?: boolean;
};

export function getQueriesToRefetchAfterBasketRuleMutation({
  templateIdentifier,
  investmentRuleId,
  shouldRefetchBasketNames = true,
}: Changed) {
  const orders = {
    query: InvestmentBasketOrdersDocument,
    variables: getActiveInvestmentBasketOrdersQueryVariables(templateIdentifier),
  };
  const basket = investmentRuleId && {
    query: InvestmentBasketByRuleDocument,
    variables: getInvestmentBasketByRuleQueryVariables(investmentRuleId),
  };
  return [
    orders,
    ...(basket ? [basket] : []),
    ...(shouldRefetchBasketNames ? [{ query: InvestmentBasketNamesDocument }] : []),
  ];
}
